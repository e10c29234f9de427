/** Data of a link: "+non_branch_link" for a foreign link, "$deeplink_path" for one of the referral-link service. */
export type LinkParams = Record<string, unknown>;

/** Preview and data of a shared link. */
export type LinkObject = {
  locallyIndex?: boolean;
  title?: string;
  contentImageUrl?: string;
  contentDescription?: string;
  contentMetadata?: { customMetadata?: Record<string, string> };
};

type ShareableLink = {
  showShareSheet: (
    share: { messageBody?: string },
    link: Record<string, string>,
    control: Record<string, string>,
  ) => Promise<unknown>;
};

/** Referral-link service: creates links and finds the link that opened or installed the app. */
export interface ReferralLinks {
  /** Sets the user who opens and shares links. */
  setIdentity: (userId: string) => void;
  /** How long the service keeps data about a link, in milliseconds. */
  setTimeToLive: (milliseconds: number) => void;
  /** Stores links that arrive before anyone subscribes. Called once at start. */
  listen: () => void;
  subscribe: (listener: (event: { error?: unknown; params?: LinkParams | null }) => void) => void;
  /** Data of the link that led to the install, if any. */
  getFirstReferringParams: () => Promise<LinkParams | null>;
  createUniversalObject: (identifier: string, object: LinkObject) => Promise<ShareableLink>;
  openLink: (link: string) => Promise<unknown>;
}
