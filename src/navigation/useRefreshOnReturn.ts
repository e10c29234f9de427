import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';

import { currentSession, isUnlockPending, subscribeToUnlock } from '../core/session';
import { logFailure } from '../core/store/logFailure';
import { useAppStateChange } from '../platform/appState';
import { useNavigation, useNavigationFocus, useOnReturn } from './hooks';

const runRefresh = (refresh: () => unknown) =>
  void logFailure((async () => refresh())(), 'A page could not be refreshed');

/** Keys of pages that the lock has unmounted, with their session. */
const locked = new Map<string, number>();

/** Calls the handler when the page is mounted again after an unlock. */
const useOnUnlock = (handler: () => void) => {
  const { key } = useNavigation().state;
  const isFocused = useNavigationFocus();
  const notify = useEffectEvent(() => isFocused && handler());
  useEffect(() => {
    if (locked.get(key) === currentSession()) notify();
    // Deleted after this render: parts that mount with the page are all called, parts that open later aren't.
    queueMicrotask(() => locked.delete(key));
    return () => {
      if (isUnlockPending()) locked.set(key, currentSession());
    };
  }, [key]);
};

const useReturns = (refresh: () => unknown) => {
  const isFocused = useNavigationFocus();
  const needsRefresh = useRef(false);
  useOnReturn(() => runRefresh(refresh));
  useAppStateChange((previous, next) => {
    if (!isFocused || previous === 'active' || next !== 'active') return;
    // The page is locked: refresh after the unlock.
    if (isUnlockPending()) needsRefresh.current = true;
    else runRefresh(refresh);
  });
  const refreshAfterUnlock = useEffectEvent(() => {
    if (isUnlockPending() || !needsRefresh.current) return;
    needsRefresh.current = false;
    runRefresh(refresh);
  });
  useEffect(() => subscribeToUnlock(() => refreshAfterUnlock()), []);
};

/**
 * Refetches a page's data on each return to the page or the app, also after an unlock, because the data may have
 * changed on the service. Failures are only logged, so the page must keep its old data.
 */
export const useRefreshOnReturn = (refresh: () => unknown) => {
  useOnUnlock(() => runRefresh(refresh));
  useReturns(refresh);
};

/** For drawers and data without a query: also loads when the page first opens, and when `isNeeded` becomes true. */
export const useRefreshWhenShown = (refresh: () => unknown, isNeeded = true) => {
  const isFocused = useNavigationFocus();
  const begin = useEffectEvent(() => isFocused && runRefresh(refresh));
  // Before the first paint, so that the error of an earlier request doesn't appear.
  useLayoutEffect(() => {
    if (isNeeded) begin();
  }, [isNeeded]);
  useReturns(() => isNeeded && refresh());
};

/** Re-renders on each return, for content that depends on today's date. */
export const useRerenderOnReturn = () => {
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  useReturns(rerender);
};
