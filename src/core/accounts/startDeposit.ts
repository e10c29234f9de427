import { whileHere } from '../navigation/whileHere';
import { openGlobalDrawer } from '../ports';
import { logFailure } from '../store/logFailure';
import type { StoreAction, StoreState, Thunk } from '../store/types';
import { admin } from './admin';
import type { AccountRecord } from './records';

/** Without one that is meant, any open account will do. */
const selectReceivers = (state: StoreState, isMeant: (account: AccountRecord) => boolean) => {
  const open = admin.selectActiveAccounts(state);
  const meant = open.filter(isMeant);
  return meant.length ? meant : open;
};

const isTaken = (receivers: AccountRecord[]) =>
  !receivers.length || receivers.some(({ permissions }) => permissions.canDeposit);

/** Starts where one of the accounts takes money. Else a drawer tells why not, once the service says that it is still so. */
const startFor =
  (start: StoreAction, isMeant: (account: AccountRecord) => boolean): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const known = selectReceivers(getState(), isMeant);
    if (isTaken(known)) return dispatch(start);
    const moveOn = dispatch(whileHere());
    const refresh = known.map(({ accountId }) => dispatch(admin.refreshAccount(accountId)));
    await logFailure(Promise.all(refresh), 'The accounts could not be refreshed');
    const explain = () => openGlobalDrawer('verifyAccount', { blockedActionType: 'Deposit' });
    return dispatch(moveOn(isTaken(selectReceivers(getState(), isMeant)) ? start : explain));
  };

/** Every way of putting money in begins with it, so that nobody learns at its end that their account takes none. */
export const startDeposit = (start: StoreAction, accountId?: string | null) =>
  startFor(start, (account) => account.accountId === accountId);

/** The same for money that only retirement accounts can receive. */
export const startRollover = (start: StoreAction) => startFor(start, ({ isIra }) => isIra);
