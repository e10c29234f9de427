import { ifStillOnPage } from '../navigation/ifStillOnPage';
import { openGlobalDrawer } from '../ports';
import { logFailure } from '../store/logFailure';
import type { StoreAction, StoreState, Thunk } from '../store/types';
import { admin } from './admin';
import type { AccountRecord } from './records';

// Every money flow starts here, so that a missing permission shows at the first step rather than the last.

type Choice = (account: AccountRecord) => boolean;

/** Falls back to all open accounts when none matches. */
const selectMatching = (state: StoreState, isMatch: Choice) => {
  const open = admin.selectActiveAccounts(state);
  const meant = open.filter(isMatch);
  return meant.length ? meant : open;
};

/**
 * Starts the flow if one of the accounts permits it. Otherwise reloads the accounts, and explains if it is still
 * blocked.
 */
const startIfPermitted =
  (permission: 'Deposit' | 'Withdraw', start: StoreAction, isMatch: Choice): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isAllowed = () => {
      const meant = selectMatching(getState(), isMatch);
      return !meant.length || meant.some(({ permissions }) => permissions[`can${permission}`]);
    };
    if (isAllowed()) return dispatch(start);
    const moveOn = dispatch(ifStillOnPage());
    const refresh = selectMatching(getState(), isMatch).map(({ accountId }) =>
      dispatch(admin.refreshAccount(accountId)),
    );
    await logFailure(Promise.all(refresh), 'The accounts could not be refreshed');
    const explain = () => openGlobalDrawer('verifyAccount', { blockedActionType: permission });
    return dispatch(moveOn(isAllowed() ? start : explain));
  };

const isAccount =
  (accountId?: string | null): Choice =>
  (account) =>
    account.accountId === accountId;

export const startDeposit = (start: StoreAction, accountId?: string | null) =>
  startIfPermitted('Deposit', start, isAccount(accountId));

export const startPayout = (start: StoreAction, accountId?: string | null) =>
  startIfPermitted('Withdraw', start, isAccount(accountId));

/** Only retirement accounts can receive a rollover. */
export const startRollover = (start: StoreAction) => startIfPermitted('Deposit', start, ({ isIra }) => isIra);
