import { useEffect, useRef } from 'react';

/**
 * Lets people use the app while an overlay closes. Without it, the closing overlay takes the focus back and later
 * returns it to the opening button, so text typed in another field meanwhile is lost.
 */
export const useFocusBehindOverlay = (isLeaving: boolean) => {
  const opener = useRef<Element>(null);
  const chosen = useRef<HTMLElement>(null);
  useEffect(() => {
    opener.current = document.activeElement;
    // The overlay restores focus before this cleanup runs: give it back to the element that was chosen since.
    return () => {
      if (chosen.current?.isConnected) chosen.current.focus({ preventScroll: true });
    };
  }, []);
  useEffect(() => {
    if (!isLeaving) return undefined;
    const keep = (event: FocusEvent) => {
      if (!(event.target instanceof HTMLElement) || event.target === opener.current) return;
      event.stopPropagation();
      chosen.current = event.target;
    };
    window.addEventListener('focus', keep, true);
    return () => window.removeEventListener('focus', keep, true);
  }, [isLeaving]);
};
