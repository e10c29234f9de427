/*
 * Starts an engagement with the content when the calling component mounts and ends it when that
 * component unmounts, without making the component wait for either request.
 */
import { useEffect, useEffectEvent } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { endEngagement, startEngagement } from '../shared/engagement/engagement';
import { refreshNotificationsAfter } from '../shared/engagement/refreshNotifications';

/** Tells the service what is being read and for how long, and fetches the notifications that this changes. */
export const useContentRefreshData = ({ contentId, screenName }: { contentId: string; screenName: string }) => {
  const dispatch = useDispatch();
  const begin = useEffectEvent(() => {
    generalLogger.log(`Starting engagement for universalContentId: ${contentId}`);
    void refreshNotificationsAfter(dispatch(startEngagement(contentId, 'content')));
  });
  const end = useEffectEvent(() => {
    generalLogger.log(`Ending engagement for universalContentId: ${contentId}`);
    void logFailure(dispatch(endEngagement(contentId, screenName)));
  });
  // The empty list ties the pair to mounting and unmounting, so a render with other props starts
  // nothing anew. As effect events, begin and end still read current props.
  useEffect(() => {
    begin();
    return () => end();
  }, []);
};
