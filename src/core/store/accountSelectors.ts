import type { StoreState } from './types';

// Both are needed by `Base`, which the slices that own this state extend. Reading it by key avoids an import cycle.

/** Account chosen in the account switcher; empty if there is none. */
export const generalAccountIdSelector = (state: StoreState) => state.accounts.generalAccountSwitcherId;

export const selectAccountFromAccountList = (accountId: string | null | undefined, state: StoreState) =>
  state.admin.accounts.find((account) => account.accountId === accountId) ?? null;
