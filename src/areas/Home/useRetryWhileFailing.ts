import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useNavigationFocus } from '../../navigation/hooks';
import { useRefreshOnReturn } from '../../navigation/useRefreshOnReturn';

const retryInterval = 60_000;

/**
 * Refetches while a request fails or a maintenance notice is shown, so that the notice disappears by itself: every minute,
 * and whenever the page or the app comes back to the front.
 */
export const useRetryWhileFailing = (isFailing: boolean, retry: () => unknown) => {
  const isActive = useNavigationFocus() && isFailing;
  const retryInTime = useEffectEvent(() => AppState.currentState === 'active' && retry());

  useRefreshOnReturn(() => isFailing && retry());
  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(() => retryInTime(), retryInterval);
    return () => clearInterval(timer);
  }, [isActive]);
};
