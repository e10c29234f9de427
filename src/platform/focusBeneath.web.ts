import { useEffect, useRef } from 'react';

/**
 * For what lies over the app and is on its way out. Until it is gone it would pull the focus in, and in the end give it
 * back to what was pressed to open it: whatever somebody types into a field beneath in the meantime would be lost.
 */
export const useFocusBeneath = (isLeaving: boolean) => {
  const opener = useRef<Element>(null);
  const chosen = useRef<HTMLElement>(null);
  useEffect(() => {
    opener.current = document.activeElement;
    // The sheet gives the focus back as it goes, before this runs: what people have chosen since gets it last.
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
