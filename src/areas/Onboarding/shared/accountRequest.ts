import { laterActions } from '../../../core/store/laterActions';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

const withAccountRequest = laterActions(later('accountRequest'));

/** What the service wants to have corrected in the application for the account in use. */
export const fetchAccountRequestForCurrent = () => withAccountRequest((code) => code.fetchAccountRequestForCurrent());
