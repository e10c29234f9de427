import { laterActions } from '../../../core/store/laterActions';
import type { StoreAction } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

const withMicroVerify = laterActions(later('microVerify'));

/** To the confirmation of small deposits, and back to where it was asked for. */
export const gotoVerifyMicroDeposit = (exitAction?: StoreAction) =>
  withMicroVerify(({ microVerify }) => microVerify.gotoVerifyMicroDeposit(exitAction));
