/*
 * Shares the public link of a content and reports completed shares to analytics. A press on the
 * handler from useShareContent dispatches the shareArticle thunk, which waits for the result of
 * the share before it tracks anything.
 */
import { trackContentShare } from '../../../core/analytics/contentTracking';
import { trackEvent } from '../../../core/analytics/facade';
import { share } from '../../../core/share';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { askForReview } from '../../Referrals/shared/sharing';

interface SharedContent {
  universalContentId: string;
  message: string;
  shareData?: { permalink?: string | null } | null;
  strategyKey?: string | null;
  entryPoint: string;
  velorOrganization?: string | null;
}

const shareArticle =
  (permalink: string, content: SharedContent): Thunk<Promise<void>> =>
  async (dispatch) => {
    const { universalContentId: contentId, message: title, strategyKey, entryPoint, velorOrganization } = content;
    const { action, activityType } = await dispatch(share({ message: title, url: permalink }));
    if (action === 'sharedAction') {
      // Cuts the query off for analytics, so "page?ref=1" becomes "page", while permalink is sent
      // in full beside it. A lone question mark at the end stays, because the pattern wants at
      // least one character after it.
      const url = permalink.replace(/\?.+$/s, '');
      const channel = activityType ?? '';
      void dispatch(trackEvent('share-research', { channel, completed: true, permalink, title, contentId, url }));
      // Neither event is awaited, so tracking doesn't hold up the rest of the thunk.
      void dispatch(
        trackContentShare({
          componentId: 'content_viewer',
          entryPoint,
          contentId,
          strategyKey: strategyKey ?? '',
          velorOrganization: velorOrganization ?? 'unknown',
        }),
      );
    }
    dispatch(askForReview('share-content'));
  };

/** Press handler that shares the content. Undefined without a public link. */
export const useShareContent = (content: SharedContent) => {
  const dispatch = useDispatch();
  const permalink = content.shareData?.permalink;
  if (!permalink) return undefined;
  return () => void logFailure(dispatch(shareArticle(permalink, content)), 'Content could not be shared');
};
