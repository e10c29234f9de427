import { useEffect, useEffectEvent, useRef } from 'react';

import { useNavigationFocus } from '../../../../navigation/hooks';

/** Calls the function once, when the page is first in front. */
export const useWhenSeen = (run: () => void) => {
  const isInFront = useNavigationFocus();
  const wasSeen = useRef(false);
  const runOnce = useEffectEvent(run);
  useEffect(() => {
    if (!isInFront || wasSeen.current) return;
    wasSeen.current = true;
    runOnce();
  }, [isInFront]);
};
