/** What comes with a link: "+non_branch_link" for one from elsewhere, "$deeplink_path" for one of the service's own. */
export type LinkParams = Record<string, unknown>;

/** What a shared link says and carries. */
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

/** The service that makes referral links and tells which link opened or installed the app. */
export interface ReferralLinks {
  /** Tells the service who follows and shares links from now on. */
  setIdentity: (userId: string) => void;
  /** How many milliseconds the service keeps what it knows about a link. */
  setTimeToLive: (milliseconds: number) => void;
  /** Keeps the links that come before anybody subscribes. Called once, when the app starts. */
  listen: () => void;
  subscribe: (listener: (event: { error?: unknown; params?: LinkParams | null }) => void) => void;
  /** The data of the link that led to the install, if there was one. */
  getFirstReferringParams: () => Promise<LinkParams | null>;
  createUniversalObject: (identifier: string, object: LinkObject) => Promise<ShareableLink>;
  openLink: (link: string) => Promise<unknown>;
}
