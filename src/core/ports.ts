import type { AccountRecord, AccountType, TransferSummary } from './accounts/records';
import type { Params } from './navigation/types';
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
/** `continue` of the onboarding slice: the next step that is due. */
export const continueOnboarding = port<() => Thunk<unknown>>('continueOnboarding');
/** Whether the first screen after this log-in is the next step of onboarding. */
export const forceOnboarding = port<(force: boolean) => StoreAction>('forceOnboarding');
export const shouldForceOnboarding = port<(state: StoreState) => boolean>('shouldForceOnboarding');
export const setSpecialOnboardFlow =
  port<(flow: { type: 'Strategy'; strategyKey: string }) => Thunk<unknown>>('setSpecialOnboardFlow');
export const selectOnboardingAccountId = port<(accountId: string) => StoreAction>('selectOnboardingAccountId');
/** The account that is being opened. */
export const getOnboardingAccount = port<(state: StoreState) => AccountRecord | null>('getOnboardingAccount');

// Money

/** For pages that go on only when everything they lead to is fresh. After a transfer it runs by itself. */
export const refreshUserAndAccount = port<() => Thunk<Promise<void>>>('refreshUserAndAccount');

// Banks and recurring transfers

export const gotoAddBank = port<(accountId?: string | null, exitAction?: StoreAction) => Thunk<unknown>>('gotoAddBank');
/** Recurring transfers as last loaded; the amount type "levelfill" marks a balance sweep. */
export const getRecurring =
  port<(state: StoreState) => { accountId: string | null; amountType: string | null }[]>('getRecurring');

// Withdrawals

/** Brings the receipt of the last withdrawal up to date when it is that transfer's. */
export const setSuccessSummary = port<(summary: TransferSummary) => StoreAction>('setSuccessSummary');

// Links

/** The action that follows a link of the app's own scheme; null for a link that leads nowhere. */
export const getDeepLinkAction = port<(link: string) => StoreAction | null>('getDeepLinkAction');
export const branchSubscribe = port<() => Thunk<unknown>>('branchSubscribe');
/** Accepts the invitation that led to this install. */
export const checkReferrals = port<() => Thunk<unknown>>('checkReferrals');
/** The code of the invitation that led to this install; empty without one. */
export const getReferralCode = port<() => Promise<string>>('getReferralCode');
/** What the referral-link service knows of the link that led to this install. */
export const getInstallParams = port<() => Promise<{ link?: string } | null | undefined>>('getInstallParams');

// The app itself

/** Loads it anew, as if it had just been opened. */
export const restartApp = port<() => unknown>('restartApp');

/** Opens one of the drawers that any page can show, by its id. */
export const openGlobalDrawer = port<(drawerId: string, props?: Params) => void>('openGlobalDrawer');

// Notifications

/** Asks the phone for permission to show notifications. */
export const enablePush = port<() => Promise<unknown>>('enablePush');

// Support

/** The chat with the support team. */
export interface CRM {
  authenticate: () => Thunk<Promise<void>>;
  logout: () => Promise<void>;
  /** Fails without a word to the investor. */
  openChatWindow: () => Thunk<Promise<void>>;
  updateUserAttributes: (attributes: Record<string, unknown>) => Thunk<Promise<void>>;
}
export const getCRM = port<() => Promise<CRM>>('getCRM');

// Analytics

/** The type of the funding flow, while one of its screens is in front. */
export const getFlowTypeForAnalytics = port<(state: StoreState) => string | undefined>('getFlowTypeForAnalytics');

// Screens

/** Whether the screen that is being drawn is in front, and when it comes there. */
interface ScreenFocus {
  isFocused: () => boolean;
  /** Call what it returns to hear no more. */
  addListener: (event: 'focus', listener: () => void) => () => void;
}
export const useScreenFocus = port<() => ScreenFocus>('useScreenFocus');
