import { laterActions } from '../../../core/store/laterActions';
import type { StoreAction } from '../../../core/store/types';

const withMicroVerify = laterActions(() => import('../smallDeposits/microVerify'));

/** To the confirmation of small deposits, and back to where it was asked for. */
export const gotoVerifyMicroDeposit = (exitAction?: StoreAction) =>
  withMicroVerify(({ microVerify }) => microVerify.gotoVerifyMicroDeposit(exitAction));
