import { useEffect, useEffectEvent, useRef } from 'react';

import { gotoHomeTab } from '../../../../core/navigation/places';
import { useDispatch } from '../../../../core/store/hooks';
import { useNavigationFocus, useOnReturn } from '../../../../navigation/hooks';

/** Without words of the service a page has nothing to show: it leads on at once, and home when people come back. */
export const useLeadOnWithout = (splash: unknown, goOn: () => void) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const hasLed = useRef(false);
  const lead = useEffectEvent(goOn);
  const isDue = !splash && isFocused;
  useEffect(() => {
    if (!isDue || hasLed.current) return;
    hasLed.current = true;
    lead();
  }, [isDue]);
  useOnReturn(() => {
    if (!splash) dispatch(gotoHomeTab());
  });
};
