import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

import { useSyncStatusBarOnNavigationFocus } from '../../../../design/foundations/theme/statusBar';
import { useNavigationFocus } from '../../../../navigation/hooks';

/** The status bar is light over a picture, and as everywhere past its end. Tells whether that has been reached. */
export const useStatusBarOverImage = (scrollY: Animated.Value, end: number) => {
  const isFocused = useNavigationFocus();
  const [isPast, setPast] = useState(false);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setPast(value > end));
    return () => scrollY.removeListener(listener);
  }, [scrollY, end]);
  useSyncStatusBarOnNavigationFocus(isFocused, isPast ? undefined : 'dark');
  return isPast;
};
