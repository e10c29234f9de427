import type { AccountType } from './accounts/records';
import { port } from './port';
import type { StoreAction, StoreState, Thunk } from './store/types';

// What core asks of the areas above it. src/app/ fills these before the store is made.

// Onboarding
/** Begins the opening of an account, of the first one when no type is given. */
export const startAccountOpeningForOnboarding = port<(type?: AccountType | 'ira') => Thunk<unknown>>(
  'startAccountOpeningForOnboarding',
);
/** Goes on with an account of the type that was begun, or opens one. */
export const createOrContinue = port<(type: AccountType) => Thunk<unknown>>('createOrContinue');
export const selectOnboardingAccountId = port<(accountId: string) => StoreAction>('selectOnboardingAccountId');

// Banks and recurring transfers
export const gotoAddBank = port<(accountId?: string | null, exitAction?: StoreAction) => Thunk<unknown>>('gotoAddBank');
export const getRecurring = port<(state: StoreState) => { accountId: string; amountType: string }[]>('getRecurring');
