import { lazyActions } from '../../../core/store/lazyActions';
import type { StoreAction } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';

const later = lazyFrom(() => import('../later'));

const withMicroVerify = lazyActions(later('microVerify'));

/** Opens the confirmation of small deposits, which returns to the current page unless `exitAction` is given. */
export const gotoVerifyMicroDeposit = (exitAction?: StoreAction) =>
  withMicroVerify(({ microVerify }) => microVerify.gotoVerifyMicroDeposit(exitAction));
