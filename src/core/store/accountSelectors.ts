import type { StoreState } from './types';

// The base of all slices needs these two, and the slices that own them are built on that base:
// so they are read by key, and only types are imported.

/** The account chosen in the account switcher; empty while none is chosen. */
export const generalAccountIdSelector = (state: StoreState) => state.accounts.generalAccountSwitcherId;

export const selectAccountFromAccountList = (accountId: string | null | undefined, state: StoreState) =>
  state.admin.accounts.find((account) => account.accountId === accountId) ?? null;
