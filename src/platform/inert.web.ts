import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import { focusTitle } from './titleFocus';

/** For a visual copy of other content: screen readers and the Tab key skip it. */
export const hiddenFromScreenReaders = { 'aria-hidden': true, inert: true } as const;

/**
 * For a covered view: touches, the Tab key and screen readers skip it. When it is uncovered, the focus returns to its
 * last element.
 */
export const useInert = (isAway: boolean) => {
  const ref = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    // In the browser, a view's ref is its DOM element.
    const view = ref.current as unknown as HTMLElement | null;
    if (!view) return;
    const focused = document.activeElement as HTMLElement;
    if (isAway && view.contains(focused)) lastFocused.current = focused;
    view.inert = isAway;
    const isLost = () => Boolean(document.activeElement?.closest('[inert]'));
    // Other views may change in the same render: decide about the focus afterwards.
    queueMicrotask(() => {
      if (!isAway) {
        const isFree = isLost() || document.activeElement?.contains(view);
        if (isFree) lastFocused.current?.focus({ preventScroll: true });
        lastFocused.current = null;
      }
      queueMicrotask(() => view.parentElement && isLost() && focusTitle(view.parentElement));
    });
  }, [isAway]);
  return { ref };
};
