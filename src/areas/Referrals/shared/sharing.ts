import type { Properties } from '../../../core/analytics/AnalyticsClient';
import { trackEvent } from '../../../core/analytics/facade';
import { joinUrl, SITE_URL } from '../../../core/links';
import { generalLogger } from '../../../core/reporting/loggers';
import { expectShareSheet, share } from '../../../core/share';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { getReferralCode } from '../../../core/user/selectors';
import { getBranchObject } from '../../../navigation/links/referralLinks';
import { showAlert } from '../../../platform/alert';
import type { LinkObject } from '../../../platform/referralLinks.types';
import { requestInAppReview } from './requestInAppReview';
import { defaultShareMessage, reminderShareMessage } from './shareTexts';

/** Places from which the referral link can be shared. */
export const ShareVelorEntryPoints = {
  CONTENT: 'content',
  DASHBOARD: 'dashboardV2',
  SUMMARY: 'summary',
  EARNINGS: 'earnings',
  DRAWER_ANNOUNCEMENT: 'drawer_announcement',
  YIELDBOX_HEADER: 'yieldbox_header',
  YIELDBOX_MONTHLY_SUMMARY: 'yieldbox_monthly_summary',
  LEVELFILL_INTERSTITIAL: 'levelfill_interstitial',
  YIELDBOX_REBALANCE_SPLASH: 'yieldbox_rebalance_splash',
} as const;

export type ShareEntryPoint = (typeof ShareVelorEntryPoints)[keyof typeof ShareVelorEntryPoints];

export const askForReview =
  (triggeringEvent: string): Thunk =>
  (dispatch) => {
    void dispatch(trackEvent('prompt-app-review', { triggeringEvent }));
    void logFailure(requestInAppReview());
  };

type Invitation = { entryPoint?: ShareEntryPoint; contentId?: string; messageBody?: string };

/** Shares the investor's own referral link. */
export const shareVelor =
  ({ entryPoint, contentId, messageBody }: Invitation = {}, branchOptions: LinkObject = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const referralCode = getReferralCode(getState());
    if (!referralCode) {
      showAlert('Invite Error', 'Sorry, there was an error trying to share Velor, please try again.');
      return;
    }
    const link = await getBranchObject(referralCode, branchOptions);
    dispatch(expectShareSheet());
    const sheet = link.showShareSheet(
      { messageBody: messageBody || defaultShareMessage },
      { channel: 'inApp', feature: 'share', referralCode },
      { $desktop_url: joinUrl(referralCode) },
    );
    void logFailure(sheet, 'The referral link could not be shared');
    void dispatch(
      trackEvent('share-velor', {
        channel: 'inApp',
        completed: true,
        entryPoint: entryPoint ?? 'unknown',
        contentId: contentId ?? 'none',
      }),
    );
    dispatch(askForReview('share-velor'));
  };

/** Opens the share sheet and tracks the result. */
const shareAndTrack =
  (eventName: string, content: { message: string; url: string }, properties: Properties = {}): Thunk<Promise<void>> =>
  async (dispatch) => {
    const { action, activityType } = await dispatch(share(content));
    const completed = action === 'sharedAction';
    void dispatch(trackEvent(eventName, { channel: activityType, completed, ...properties }));
  };

type SharedContent = { title?: string | null; permalink?: string | null; symbols?: string[]; contentId?: string };

/** Shares an article, a story or a video. */
export const shareContent =
  ({ title, permalink, symbols = [], contentId }: SharedContent): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!title || !permalink) {
      generalLogger.warn(`Content needs a title and a permalink to be shared, not ${title} and ${permalink}`);
      return;
    }
    const url = permalink.replace(/\?.+$/s, '');
    const properties = { permalink, symbol: symbols[0], symbols, title, contentId, url };
    await dispatch(shareAndTrack('share-research', { message: title, url: permalink }, properties));
    dispatch(askForReview('share-content'));
  };

export const shareReferralReminder = () =>
  shareAndTrack('share-referral-reminder', { message: reminderShareMessage, url: SITE_URL });
