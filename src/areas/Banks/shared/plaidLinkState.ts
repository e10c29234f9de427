import { type SliceNames, sliceOf } from '../../../core/store/Base';
import { flowInitialState, type FlowState } from '../../../core/store/FlowBase';
import type { RecordAction } from '../../../core/store/types';

export type LinkedBank = { sourceId: string; bankLabel: string };

/** `linked`: bank that was linked, but whose page could not continue yet. */
type LinkingRun = {
  isRunning: boolean;
  linked?: LinkedBank;
  /** Page that was in front when the bank was linked. If it links banks, it continues by itself once it is mounted. */
  pageToContinue?: string | null;
};

export type PlaidInfo = { plaid: { bankAccountId: string; publicToken: string }; label: string };

export type PlaidLinkState = FlowState & {
  plaidInfo?: PlaidInfo;
  /** Stored by account, so that no other page links the same bank again. */
  runs: Record<string, LinkingRun | undefined>;
};

declare module '../../../core/store/types' {
  interface StoreState {
    plaidLink: PlaidLinkState;
  }
}

export const plaidLinkInitialState: PlaidLinkState = { ...flowInitialState, runs: {} };

export const names: SliceNames = ['plaidLink', 'PLAID_LINK_SET_STATE', 'PLAID_LINK_RESET_STATE', 'SET_PLAID_NETWORK'];

const slice = sliceOf(names, plaidLinkInitialState);

export const setRuns = (runs: PlaidLinkState['runs']) => slice.setState('runs', runs);

export const setBankName = (name: string) => ({ type: 'PLAID_LINK_SET_BANK_NAME', name }) as const;

export const reducer = (state = plaidLinkInitialState, action: RecordAction): PlaidLinkState => {
  if (action.type !== 'PLAID_LINK_SET_BANK_NAME') return slice.reducer(state, action);
  const { name } = action as ReturnType<typeof setBankName>;
  const { plaid = { bankAccountId: '', publicToken: '' }, label = '' } = state.plaidInfo ?? {};
  return { ...state, plaidInfo: { plaid, label: name || label } };
};
