import { useEffectEvent, useLayoutEffect } from 'react';

import { logFailure } from '../core/store/logFailure';
import { useAppStateChange } from '../platform/appState';
import { useNavigationFocus, useOnReturn } from './hooks';

const ask = (refresh: () => unknown) =>
  void logFailure((async () => refresh())(), 'What a page shows could not be refreshed');

/**
 * Asks again for what a page shows whenever the page or the app comes back to the front: the service has moved on by
 * itself. A failure is only logged, so the page must keep what is there.
 */
export const useRefreshOnReturn = (refresh: () => unknown) => {
  const isFocused = useNavigationFocus();
  useOnReturn(() => ask(refresh));
  useAppStateChange((previous, next) => {
    if (isFocused && previous !== 'active' && next === 'active') ask(refresh);
  });
};

/** For what no query brings: it also asks as the page is first shown, and once the page needs it. */
export const useRefreshWhenShown = (refresh: () => unknown, isNeeded = true) => {
  const isFocused = useNavigationFocus();
  const begin = useEffectEvent(() => isFocused && ask(refresh));
  // Before anything is drawn, so that the failure of an earlier request doesn't show.
  useLayoutEffect(() => {
    if (isNeeded) begin();
  }, [isNeeded]);
  useRefreshOnReturn(() => isNeeded && refresh());
};
