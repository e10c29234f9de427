import { admin } from '../../../core/accounts/admin';
import { ifDepositPermitted } from '../../../core/accounts/permittedStarts';
import { ifStillOnPage } from '../../../core/navigation/ifStillOnPage';
import { lazyActions } from '../../../core/store/lazyActions';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';
import type { EditedLevelfill } from '../levelfills/levelfills';
import { fetchRecurringTransfers, gotoAutomaticDeposit } from './automaticDeposits';
import { getRecurring, isLevelfill } from './automaticDepositsState';

const later = lazyFrom(() => import('../later'));

const withSlice = lazyActions(later('levelfills'));

/** Sets up a Levelfill into the cash of an account. */
export const enterLevelfillFlowByAccountId = (accountId: string) =>
  ifDepositPermitted(
    withSlice(({ levelfills }) => levelfills.enterLevelfillFlowByAccountId(accountId)),
    accountId,
  );

export const enterEditLevelfillFlow = (accountId: string, edited: EditedLevelfill) =>
  ifDepositPermitted(
    withSlice(({ levelfills }) => levelfills.enterEditLevelfillFlow(accountId, edited)),
    accountId,
  );

/**
 * Opens the account's Levelfill, or the flow that sets one up. Loads the list first, as the service refuses a second
 * Levelfill.
 */
export const openLevelfill =
  (accountId: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const moveOn = dispatch(ifStillOnPage());
    const selected = admin.getSelectedAccountId(getState());
    await logFailure(dispatch(fetchRecurringTransfers()));
    // The page shows another account now.
    if (admin.getSelectedAccountId(getState()) !== selected) return;
    const found = getRecurring(getState()).find(
      (transfer) => isLevelfill(transfer) && transfer.accountId === accountId,
    );
    dispatch(
      moveOn(found ? gotoAutomaticDeposit(found.recurringTransferId) : enterLevelfillFlowByAccountId(accountId)),
    );
  };
