import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { useNavigationFocus } from '../../navigation/hooks';
import { useAppStateChange } from '../../platform/appState';
import { useOnReturn } from './useOnReturn';

const pause = 60_000;

/**
 * Asks again for as long as a failure or a maintenance notice is drawn, so that it goes away by itself: every minute,
 * and whenever the page or the app comes back to the front.
 */
export const useRetryWhileFailing = (isFailing: boolean, retry: () => unknown) => {
  const isDrawn = useNavigationFocus() && isFailing;
  const newest = useRef(retry);
  useEffect(() => {
    newest.current = retry;
  });

  useOnReturn(() => isFailing && newest.current());
  useAppStateChange((previous, next) => {
    if (isDrawn && previous !== 'active' && next === 'active') newest.current();
  });
  useEffect(() => {
    if (!isDrawn) return undefined;
    const timer = setInterval(() => {
      if (AppState.currentState === 'active') newest.current();
    }, pause);
    return () => clearInterval(timer);
  }, [isDrawn]);
};
