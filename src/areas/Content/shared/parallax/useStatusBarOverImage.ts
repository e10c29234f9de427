import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

import { useSyncStatusBarOnNavigationFocus } from '../../../../design/foundations/theme/statusBar';
import { useNavigationFocus } from '../../../../navigation/hooks';

/** Light status bar over an image, and the default one past its end. Returns whether the end is reached. */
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
