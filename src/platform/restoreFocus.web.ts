import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { focusPage } from './titleFocus';

type Listen = (event: 'focus', listener: () => void) => () => void;

const pages = new Set<HTMLElement>();

/** Whether no element has focus, or only one on a page that is about to disappear. */
const isFocusFreeFor = (page: HTMLElement) => {
  const focused = document.activeElement;
  return focused === document.body || [...pages].some((other) => other !== page && other.contains(focused));
};

/** Props for a page's container: on return, restores the focus to the element that had it last. */
export const useRestoreFocus = (listen: Listen) => {
  const ref = useRef<View>(null);
  useEffect(() => {
    // In the browser, a view's ref is its DOM element.
    const page = ref.current as unknown as HTMLElement;
    let last: HTMLElement | undefined;
    const remember = ({ target }: FocusEvent) => void (last = target as HTMLElement);
    page.addEventListener('focusin', remember);
    pages.add(page);
    const stop = listen('focus', () =>
      // The page is still hidden at this point.
      requestAnimationFrame(() => {
        if (isFocusFreeFor(page)) last?.focus({ preventScroll: true });
        if (isFocusFreeFor(page)) focusPage(page);
      }),
    );
    return () => {
      page.removeEventListener('focusin', remember);
      pages.delete(page);
      stop();
    };
  }, [listen]);
  return { ref };
};
