import { laterActions } from '../../../core/store/laterActions';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

const withAccountRequest = laterActions(later('accountRequest'));

/** Loads the corrections that the service asks for in the current account's application. */
export const fetchAccountRequestForCurrent = () => withAccountRequest((code) => code.fetchAccountRequestForCurrent());
