import { useCallback, useEffect } from 'react';

import { postContentSeen } from '../../../core/store/accountRequests';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useAppOpenExperienceQuery } from '../../../graphql/generated/operations';
import { globalIsShowingTakeover, useIsShowingTakeover } from './contentOnHome';

/** True once the takeover was closed or there was none, since the app started. */
let isHandled = false;

const handle = () => {
  isHandled = true;
  globalIsShowingTakeover.set(false);
};

/** Takeover that the service shows instead of the home when the app opens, at most once per start. */
export const useHomeScreenTakeover = () => {
  const dispatch = useDispatch();
  const { data, loading } = useAppOpenExperienceQuery();
  const takeoverData = data?.appOpenExperience?.homeScreenTakeover;
  const takeoverId = takeoverData?.id;

  useEffect(() => {
    if (isHandled) return;
    if (takeoverId) globalIsShowingTakeover.set(true);
    else if (!loading) handle();
  }, [takeoverId, loading]);

  const closeHomeScreenTakeover = useCallback(() => {
    if (takeoverId) void logFailure(dispatch(postContentSeen(takeoverId, 'broadcast')));
    handle();
  }, [dispatch, takeoverId]);

  return { showHomeScreenTakeover: useIsShowingTakeover(), takeoverData, closeHomeScreenTakeover };
};
