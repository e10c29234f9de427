import { laterActions } from '../../../core/store/laterActions';
import type { StoreAction } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

const withMicroVerify = laterActions(later('microVerify'));

/** Opens the confirmation of small deposits, which returns to the current page unless `exitAction` is given. */
export const gotoVerifyMicroDeposit = (exitAction?: StoreAction) =>
  withMicroVerify(({ microVerify }) => microVerify.gotoVerifyMicroDeposit(exitAction));
