import type { UserState as Standing } from '../../graphql/generated/schema';
import { baseInitialState, type BaseState } from '../store/Base';
import type { StoreAction } from '../store/types';

/** What the service announces to one investor: by a link into the app, or in a drawer of the home. */
export type FeatureAnnouncement = {
  announcementId: string;
  type: string;
  url?: string;
  announcementDrawerId?: string | null;
  announcementDrawerProps?: Record<string, unknown> | null;
  /** Sent as soon as it arrives. */
  analyticsEvent?: { eventName: string; properties?: Record<string, unknown> | null } | null;
};

export type Legal = { version: string; needsApproval: boolean; whatsNew: string };

/** Where the investor wants to begin: with the account used last, or with a chosen one. */
export type DefaultAccount = { accountId: string; strategy: 'last' | 'choice' };

export type UserSettings = { biometricsEnabled: boolean; defaultAccount: DefaultAccount; [field: string]: unknown };

export type OnboardingInfo = {
  attributionData?: { strategyKey?: string | null } | null;
  promo?: unknown;
  phone?: string | null;
  birthday?: string | null;
  [field: string]: unknown;
};

/** The investor as the service describes them; it may send more than is named here. */
export type UserRecord = {
  userId: string;
  email?: string | null;
  firstName?: string | null;
  middleName?: string | null;
  lastName?: string | null;
  preferredName?: string | null;
  phone?: string | null;
  state: Standing;
  hasPin: boolean;
  isVerified: boolean;
  maintenanceMode?: boolean;
  legal?: Legal | null;
  settings: UserSettings;
  onboardingInfo?: OnboardingInfo | null;
  featureAnnouncement?: FeatureAnnouncement | null;
  announcement?: { permanent?: { text: string; [field: string]: unknown } | null } | null;
  disclosures?: string | null;
  referralCode?: string | null;
  receivedGift?: unknown;
  /** Who invited them. */
  referrerId?: string | null;
  firstInvestedAt?: string | null;
};

/** A link that came too early, with the action that follows it. */
export type SavedDeepLink = { action: StoreAction; link: string };

export type UserSliceState = BaseState & {
  user: UserRecord | null;
  initialDeepLinkAction: SavedDeepLink | null;
  /** Whether the first screen for the loaded user has been decided. */
  handledUser: boolean;
  pushNotificationFeatureAnnouncement: FeatureAnnouncement | null;
};

declare module '../store/types' {
  interface StoreState {
    user: UserSliceState;
  }
}

export const userInitialState: UserSliceState = {
  ...baseInitialState,
  user: null,
  initialDeepLinkAction: null,
  handledUser: false,
  pushNotificationFeatureAnnouncement: null,
};

export const USER_SET_STATE = 'USER_SET_STATE';

export const setUserState = <Field extends keyof UserSliceState>(field: Field, value: UserSliceState[Field]) => ({
  type: USER_SET_STATE,
  field,
  value,
});
