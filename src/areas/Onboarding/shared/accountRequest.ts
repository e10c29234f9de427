import { lazyActions } from '../../../core/store/lazyActions';
import { lazyFrom } from '../../../utils/lazyCode';

const later = lazyFrom(() => import('../later'));

const withAccountRequest = lazyActions(later('accountRequest'));

/** Loads the corrections that the service asks for in the current account's application. */
export const fetchAccountRequestForCurrent = () => withAccountRequest((code) => code.fetchAccountRequestForCurrent());
