import { whileHere } from '../navigation/whileHere';
import { openGlobalDrawer } from '../ports';
import { logFailure } from '../store/logFailure';
import type { StoreAction, StoreState, Thunk } from '../store/types';
import { admin } from './admin';
import type { AccountRecord } from './records';

// Every way of moving money begins here, so that nobody learns at its end that their account doesn't allow it.

type Choice = (account: AccountRecord) => boolean;

/** Without one that is meant, any open account will do. */
const selectMeant = (state: StoreState, isMeant: Choice) => {
  const open = admin.selectActiveAccounts(state);
  const meant = open.filter(isMeant);
  return meant.length ? meant : open;
};

/** Starts where one of the accounts allows it. Else a drawer tells why not, once the service says that it is still so. */
const startWhere =
  (permission: 'Deposit' | 'Withdraw', start: StoreAction, isMeant: Choice): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isAllowed = () => {
      const meant = selectMeant(getState(), isMeant);
      return !meant.length || meant.some(({ permissions }) => permissions[`can${permission}`]);
    };
    if (isAllowed()) return dispatch(start);
    const moveOn = dispatch(whileHere());
    const refresh = selectMeant(getState(), isMeant).map(({ accountId }) => dispatch(admin.refreshAccount(accountId)));
    await logFailure(Promise.all(refresh), 'The accounts could not be refreshed');
    const explain = () => openGlobalDrawer('verifyAccount', { blockedActionType: permission });
    return dispatch(moveOn(isAllowed() ? start : explain));
  };

const isAccount =
  (accountId?: string | null): Choice =>
  (account) =>
    account.accountId === accountId;

export const startDeposit = (start: StoreAction, accountId?: string | null) =>
  startWhere('Deposit', start, isAccount(accountId));

export const startPayout = (start: StoreAction, accountId?: string | null) =>
  startWhere('Withdraw', start, isAccount(accountId));

/** Only retirement accounts receive one. */
export const startRollover = (start: StoreAction) => startWhere('Deposit', start, ({ isIra }) => isIra);
