import { pathSegment } from '../../../core/rest/pathSegment';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import type { BaseState } from '../../../core/store/Base';
import { NavBase, navInitialState } from '../../../core/store/NavBase';
import type { StoreState, Thunk } from '../../../core/store/types';

type BalanceRow = { title: string; subtitle: string; amount: number };

export type Balance = { title: string; sections: { title: string; rows: BalanceRow[] }[] };

type AccountBalanceState = BaseState & {
  /** Balance with its account, as the selected account can change. */
  balance: (Balance & { accountId: string }) | null;
  infoContent: unknown;
};

declare module '../../../core/store/types' {
  interface StoreState {
    accountBalance: AccountBalanceState;
  }
}

/** Explanation of a balance: a text, or a title with a text. */
export const infoOf = (content: unknown) => {
  if (typeof content === 'string') return content ? { title: '', body: content } : null;
  const { title, body } = (content ?? {}) as Record<string, unknown>;
  return typeof title === 'string' && typeof body === 'string' ? { title, body } : null;
};

/** Parts of the balance of the account selected in the account switcher. */
class AccountBalanceAction extends NavBase<AccountBalanceState> {
  readonly defaultState = { ...navInitialState, balance: null, infoContent: null };

  /** Undefined while the store holds another account's balance. */
  getBalance(state: StoreState) {
    const balance = this.getState('balance', state);
    return balance?.accountId === generalAccountIdSelector(state) ? balance : null;
  }

  gotoBalance() {
    return this.go('account/balance');
  }

  fetch(accountId: string): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      const path = `/account/${pathSegment(accountId)}/balance`;
      const reply = await dispatch(this.GET<{ balance: Balance; infoContent: unknown }>(path));
      if (!reply.success || !reply.balance || generalAccountIdSelector(getState()) !== accountId) return;
      dispatch(this.setState('infoContent', reply.infoContent ?? null));
      dispatch(this.setState('balance', { ...reply.balance, accountId }));
    };
  }

  fetchForCurrentAccount(): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      const accountId = generalAccountIdSelector(getState());
      if (accountId) await dispatch(this.fetch(accountId));
    };
  }
}

export const accountBalance = new AccountBalanceAction(
  'accountBalance',
  'SET_ACCOUNT_BALANCE_STATE',
  'RESET_ACCOUNT_BALANCE_STATE',
  'SET_ACCOUNT_BALANCEL_NETWORK',
);
