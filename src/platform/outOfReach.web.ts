import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import { focusTitle } from './titleFocus';

/** For a copy of what stands elsewhere, too: readers and the Tab key pass over it. */
export const seenOnly = { 'aria-hidden': true, inert: true } as const;

/**
 * For a view that others cover: touches, the Tab key and screen readers pass over it. They go on in what covers it, and
 * after that where they left it.
 */
export const useOutOfReach = (isAway: boolean) => {
  const ref = useRef<View>(null);
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    // Here a view is its element.
    const view = ref.current as unknown as HTMLElement | null;
    if (!view) return;
    const focused = document.activeElement as HTMLElement;
    if (isAway && view.contains(focused)) left.current = focused;
    view.inert = isAway;
    const isLost = () => Boolean(document.activeElement?.closest('[inert]'));
    // In the same moment other parts of the page may come back, or get out of reach.
    queueMicrotask(() => {
      if (!isAway) {
        const isFree = isLost() || document.activeElement?.contains(view);
        if (isFree) left.current?.focus({ preventScroll: true });
        left.current = null;
      }
      queueMicrotask(() => view.parentElement && isLost() && focusTitle(view.parentElement));
    });
  }, [isAway]);
  return { ref };
};
