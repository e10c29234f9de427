import { admin } from '../accounts/admin';
import type { AccountFlagsRecord } from '../accounts/records';
import { continueOnboarding } from '../ports';
import { generalAccountIdSelector } from '../store/accountSelectors';
import type { StoreState, Thunk } from '../store/types';
import { hasLock, isLoggedIn } from './selectors';
import type { UserRecord } from './userState';

/** Next onboarding step, or false if the account has finished onboarding. */
export const getOnboardStatus = (_user: UserRecord, flags: AccountFlagsRecord): false | Thunk<unknown> =>
  flags.isActive ? false : continueOnboarding();

export const getGeneralAccountFlags = (state: StoreState) =>
  admin.getAccountFlags(generalAccountIdSelector(state), state);

export const inOnboarding = (state: StoreState) => isLoggedIn(state) && !getGeneralAccountFlags(state).isActive;

/** Stricter than `inOnboarding`, because it skips the lock: no account may be active or closed. */
export const isSurelyOnboarding = (state: StoreState) =>
  inOnboarding(state) &&
  !admin.getAccounts(state).some(({ flags }) => flags.isActive || flags.isClosed) &&
  (admin.getState('areAccountsKnown', state) || !hasLock(state));
