import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';

import { currentSession, followUnlockPending, isUnlockPending } from '../core/session';
import { logFailure } from '../core/store/logFailure';
import { useAppStateChange } from '../platform/appState';
import { useNavigation, useNavigationFocus, useOnReturn } from './hooks';

const ask = (refresh: () => unknown) =>
  void logFailure((async () => refresh())(), 'What a page shows could not be refreshed');

/** The keys of pages that the lock has taken off the screen, and in which session. */
const locked = new Map<string, number>();

/** After an unlock pages are drawn anew, from what was known. */
const useOnUnlock = (handler: () => void) => {
  const { key } = useNavigation().state;
  const isFocused = useNavigationFocus();
  const tell = useEffectEvent(() => isFocused && handler());
  useEffect(() => {
    if (locked.get(key) === currentSession()) tell();
    // All parts that are drawn together are told, none that the page opens later.
    queueMicrotask(() => locked.delete(key));
    return () => {
      if (isUnlockPending()) locked.set(key, currentSession());
    };
  }, [key]);
};

const useReturns = (refresh: () => unknown) => {
  const isFocused = useNavigationFocus();
  const isOwed = useRef(false);
  useOnReturn(() => ask(refresh));
  useAppStateChange((previous, next) => {
    if (!isFocused || previous === 'active' || next !== 'active') return;
    // What the lock takes off the screen asks when it is drawn anew.
    if (isUnlockPending()) isOwed.current = true;
    else ask(refresh);
  });
  const askWhenUnlocked = useEffectEvent(() => {
    if (isUnlockPending() || !isOwed.current) return;
    isOwed.current = false;
    ask(refresh);
  });
  useEffect(() => followUnlockPending(() => askWhenUnlocked()), []);
};

/**
 * Asks again for what a page shows whenever the page or the app comes back to the front, also from behind the lock: the
 * service has moved on by itself. A failure is only logged, so the page must keep what is there.
 */
export const useRefreshOnReturn = (refresh: () => unknown) => {
  useOnUnlock(() => ask(refresh));
  useReturns(refresh);
};

/** For what no query brings: it also asks as the page is first shown, and once the page needs it. */
export const useRefreshWhenShown = (refresh: () => unknown, isNeeded = true) => {
  const isFocused = useNavigationFocus();
  const begin = useEffectEvent(() => isFocused && ask(refresh));
  // Before anything is drawn, so that the failure of an earlier request doesn't show.
  useLayoutEffect(() => {
    if (isNeeded) begin();
  }, [isNeeded]);
  useReturns(() => isNeeded && refresh());
};

/** For what goes by today's date: it can be another day when people come back. */
export const useRedrawOnReturn = () => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useReturns(redraw);
};
