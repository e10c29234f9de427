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
  const matching = open.filter(isMatch);
  return matching.length ? matching : open;
};

/**
 * Starts the flow if one of the accounts permits it. Otherwise reloads the accounts, and explains if it is still
 * blocked.
 */
const startIfPermitted =
  (permission: 'Deposit' | 'Withdraw', start: StoreAction, isMatch: Choice): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isAllowed = () => {
      const matching = selectMatching(getState(), isMatch);
      return !matching.length || matching.some(({ permissions }) => permissions[`can${permission}`]);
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

export const ifDepositPermitted = (start: StoreAction, accountId?: string | null) =>
  startIfPermitted('Deposit', start, isAccount(accountId));

export const ifWithdrawalPermitted = (start: StoreAction, accountId?: string | null) =>
  startIfPermitted('Withdraw', start, isAccount(accountId));

/** Only retirement accounts can receive a rollover. */
export const ifRolloverPermitted = (start: StoreAction) => startIfPermitted('Deposit', start, ({ isIra }) => isIra);
