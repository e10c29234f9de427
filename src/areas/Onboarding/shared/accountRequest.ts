import { laterActions } from '../../../core/store/laterActions';

const withAccountRequest = laterActions(() => import('../corrections/accountRequest'));

/** What the service wants to have corrected in the application for the account in use. */
export const fetchAccountRequestForCurrent = () => withAccountRequest((code) => code.fetchAccountRequestForCurrent());
