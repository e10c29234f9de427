import { lazyActions } from '../../../core/store/lazyActions';
import type { StoreAction } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';
import { names } from './automaticDepositsState';

const later = lazyFrom(() => import('../later'));

const withSlice = lazyActions(later('automaticDeposits'));

export const fetchRecurringTransfers = () =>
  withSlice(({ automaticDeposits }) => automaticDeposits.fetchRecurringTransfers());

export const pauseRecurringTransfer = (transfer: { id: string; accountId: string }) =>
  withSlice(({ automaticDeposits }) => automaticDeposits.updateRecurringTransfer(transfer, { status: 'paused' }));

export const resetRecurringTransfers = (): StoreAction => ({ type: names[2] });

/** Opens the list. `exitAction` replaces going back to the current page. */
export const gotoAutomaticDeposits = (exitAction?: StoreAction) =>
  withSlice(({ automaticDeposits }) => automaticDeposits.gotoAutomaticDeposits(exitAction));

export const gotoAutomaticDeposit = (recurringTransferId: string) =>
  withSlice(({ automaticDeposits }) => automaticDeposits.gotoAutomaticDeposit(recurringTransferId));
