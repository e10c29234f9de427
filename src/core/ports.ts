import type { AccountRecord, AccountType, TransferSummary } from './accounts/records';
import type { Params } from './navigation/types';
import { port } from './port';
import type { StoreAction, StoreState, Thunk } from './store/types';

// Functions that core needs from higher layers. src/app/ fills them before the store is created.

// Onboarding

/** Starts opening an account; without a type, the investor's first one. */
export const startAccountOpeningForOnboarding = port<(type?: AccountType | 'ira') => Thunk<unknown>>(
  'startAccountOpeningForOnboarding',
);
/** Continues opening an account of this type, or starts a new one. */
export const createOrContinue = port<(type: AccountType) => Thunk<unknown>>('createOrContinue');
/** Opens the next onboarding step. */
export const continueOnboarding = port<() => Thunk<unknown>>('continueOnboarding');
/** Whether the first screen after this log-in is the next onboarding step. */
export const forceOnboarding = port<(force: boolean) => StoreAction>('forceOnboarding');
export const shouldForceOnboarding = port<(state: StoreState) => boolean>('shouldForceOnboarding');
export const setSpecialOnboardFlow =
  port<(flow: { type: 'Strategy'; strategyKey: string }) => Thunk<unknown>>('setSpecialOnboardFlow');
export const selectOnboardingAccountId = port<(accountId: string) => StoreAction>('selectOnboardingAccountId');
/** Account that is being opened. */
export const getOnboardingAccount = port<(state: StoreState) => AccountRecord | null>('getOnboardingAccount');

// Money

/**
 * Refreshes everything that depends on balances. Runs by itself after a transfer; call it for pages that must wait for
 * it.
 */
export const refreshUserAndAccount = port<() => Thunk<Promise<void>>>('refreshUserAndAccount');

// Banks and recurring transfers

export const gotoAddBank = port<(accountId?: string | null, exitAction?: StoreAction) => Thunk<unknown>>('gotoAddBank');
/** Recurring transfers as last loaded. The amount type "levelfill" marks a balance sweep. */
export const getRecurring =
  port<(state: StoreState) => { accountId: string | null; amountType: string | null }[]>('getRecurring');

// Withdrawals

/** Updates the receipt of the last withdrawal if it belongs to this transfer. */
export const setSuccessSummary = port<(summary: TransferSummary) => StoreAction>('setSuccessSummary');

// Links

/** Action that follows an app link; null if the link is unknown. */
export const getDeepLinkAction = port<(link: string) => StoreAction | null>('getDeepLinkAction');
export const branchSubscribe = port<() => Thunk<unknown>>('branchSubscribe');
/** Accepts the invitation that led to this install. */
export const checkReferrals = port<() => Thunk<unknown>>('checkReferrals');
/** Invitation code of this install; empty if there is none. */
export const getReferralCode = port<() => Promise<string>>('getReferralCode');
/** Link data of this install from the referral-link service. */
export const getInstallParams = port<() => Promise<{ link?: string } | null | undefined>>('getInstallParams');

// The app itself

/** Reloads the app as if it had just been opened. */
export const restartApp = port<() => unknown>('restartApp');

/** Opens a global drawer by its id. */
export const openGlobalDrawer = port<(drawerId: string, props?: Params) => void>('openGlobalDrawer');

// Notifications

export const enablePush = port<() => Promise<unknown>>('enablePush');

// Support

/** Support chat. */
export interface CRM {
  authenticate: () => Thunk<Promise<void>>;
  logout: () => Promise<void>;
  /** Fails without telling the investor. */
  openChatWindow: () => Thunk<Promise<void>>;
  updateUserAttributes: (attributes: Record<string, unknown>) => Thunk<Promise<void>>;
}
export const getCRM = port<() => Promise<CRM>>('getCRM');

// Analytics

/** Type of the current funding flow, while one of its screens is in front. */
export const getFlowTypeForAnalytics = port<(state: StoreState) => string | undefined>('getFlowTypeForAnalytics');

// Screens

/** Focus state of the screen that renders the component. */
interface ScreenFocus {
  isFocused: () => boolean;
  /** Returns a function that removes the listener. */
  addListener: (event: 'focus', listener: () => void) => () => void;
}
export const useScreenFocus = port<() => ScreenFocus>('useScreenFocus');
