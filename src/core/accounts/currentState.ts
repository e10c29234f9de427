import type { RecordAction } from '../store/types';
import type { CurrentAccountRecord } from './records';

type CurrentAccountState = {
  isFetching: boolean;
  currAccount: CurrentAccountRecord | null;
  /** Account chosen in the account switcher; `currAccount` follows once it is loaded. */
  generalAccountSwitcherId: string;
};

declare module '../store/types' {
  interface StoreState {
    accounts: CurrentAccountState;
  }
}

const initialState: CurrentAccountState = { isFetching: false, currAccount: null, generalAccountSwitcherId: '' };

export const selectAccountRecord = (account: CurrentAccountRecord) => ({ type: 'SELECT_ACCOUNT', account }) as const;

export const requestDefault = () => ({ type: 'REQUEST_DEFAULT_ACCOUNT' }) as const;

export const receiveDefault = (account: CurrentAccountRecord | null) =>
  ({ type: 'RECEIVE_DEFAULT_ACCOUNT', account }) as const;

export const setGeneralAccountId = (accountId: string) => ({ type: 'SET_GENERAL_ACCOUNT_ID', accountId }) as const;

type Action =
  | ReturnType<typeof selectAccountRecord | typeof requestDefault | typeof receiveDefault | typeof setGeneralAccountId>
  | { type: 'CLEAR_ACCOUNT' };

export const reducer = (state: CurrentAccountState = initialState, action: RecordAction): CurrentAccountState => {
  const known = action as Action;
  switch (known.type) {
    case 'SELECT_ACCOUNT':
      return { ...state, currAccount: known.account };
    case 'CLEAR_ACCOUNT':
      return { ...state, currAccount: null };
    case 'REQUEST_DEFAULT_ACCOUNT':
      return { ...state, isFetching: true };
    case 'RECEIVE_DEFAULT_ACCOUNT':
      return { ...state, isFetching: false, currAccount: known.account };
    case 'SET_GENERAL_ACCOUNT_ID':
      return { ...state, generalAccountSwitcherId: known.accountId };
    default:
      return state;
  }
};
