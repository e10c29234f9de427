import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

import { setStatusBarMode } from '../../../../design/foundations/theme/statusBar';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { useNavigationFocus } from '../../../../navigation/hooks';

/** The status bar is light over a picture, and as everywhere past its end. Tells whether that has been reached. */
export const useStatusBarOverImage = (scrollY: Animated.Value, end: number) => {
  const { mode } = useTheme();
  const isFocused = useNavigationFocus();
  const [isPast, setPast] = useState(false);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setPast(value > end));
    return () => scrollY.removeListener(listener);
  }, [scrollY, end]);
  useEffect(() => {
    if (isFocused) setStatusBarMode(isPast ? mode : 'dark');
  }, [isFocused, isPast, mode]);
  return isPast;
};
