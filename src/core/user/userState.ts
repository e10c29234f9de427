import type { UserState as Standing } from '../../graphql/generated/schema';
import { baseInitialState, type BaseState } from '../store/Base';
import type { StoreAction } from '../store/types';

/** Announcement for one investor: a link into the app, or a drawer on the home page. */
export type FeatureAnnouncement = {
  announcementId: string;
  type: string;
  url?: string;
  announcementDrawerId?: string | null;
  announcementDrawerProps?: Record<string, unknown> | null;
  /** Sent as soon as the announcement arrives. */
  analyticsEvent?: { eventName: string; properties?: Record<string, unknown> | null } | null;
};

export type Legal = { version: string; needsApproval: boolean; whatsNew: string };

/** Account that opens at start: the one used last, or a fixed choice. */
export type DefaultAccount = { accountId: string; strategy: 'last' | 'choice' };

export type UserSettings = { biometricsEnabled: boolean; defaultAccount: DefaultAccount; [field: string]: unknown };

export type OnboardingInfo = {
  attributionData?: { strategyKey?: string | null } | null;
  promo?: unknown;
  phone?: string | null;
  birthday?: string | null;
  [field: string]: unknown;
};

/** The investor as returned by the service, which may send more fields. */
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
  /** User who invited them. */
  referrerId?: string | null;
  firstInvestedAt?: string | null;
};

/** A link that arrived before the app was ready, with the action that follows it. */
export type SavedDeepLink = { action: StoreAction; link: string };

export type UserSliceState = BaseState & {
  user: UserRecord | null;
  initialDeepLinkAction: SavedDeepLink | null;
  /** Whether the first page for the loaded user has been decided. */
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
