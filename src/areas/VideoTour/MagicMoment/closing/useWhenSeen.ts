import { useEffect, useEffectEvent, useRef } from 'react';

import { useNavigationFocus } from '../../../../navigation/hooks';

/** Runs once, as soon as nothing covers the page. */
export const useWhenSeen = (run: () => void) => {
  const isInFront = useNavigationFocus();
  const wasSeen = useRef(false);
  const tell = useEffectEvent(run);
  useEffect(() => {
    if (!isInFront || wasSeen.current) return;
    wasSeen.current = true;
    tell();
  }, [isInFront]);
};
