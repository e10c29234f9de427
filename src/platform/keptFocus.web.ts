import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

type Listen = (event: 'focus', listener: () => void) => () => void;

/** For the view that holds a page: whoever comes back to it with the keyboard goes on where they left it. */
export const useKeptFocus = (listen: Listen) => {
  const ref = useRef<View>(null);
  useEffect(() => {
    // Here a view is its element.
    const page = ref.current as unknown as HTMLElement;
    let last: HTMLElement | undefined;
    const remember = ({ target }: FocusEvent) => void (last = target as HTMLElement);
    page.addEventListener('focusin', remember);
    const stop = listen('focus', () =>
      // The page is still hidden.
      requestAnimationFrame(() => {
        if (document.activeElement === document.body) last?.focus({ preventScroll: true });
      }),
    );
    return () => {
      page.removeEventListener('focusin', remember);
      stop();
    };
  }, [listen]);
  return { ref };
};
