import { DarkTheme, DefaultTheme, type Theme } from '@react-navigation/native';
import { useMemo } from 'react';

import { useColorSetting_DEPRECATED } from '../../design/foundations/theme/colors';
import { useTheme } from '../../design/foundations/theme/useTheme';

/** Theme for the parts that the library renders itself: the background of each page. */
export const useLibraryTheme = (): Theme => {
  const { mode } = useTheme();
  const background = useColorSetting_DEPRECATED('background');
  return useMemo(() => {
    const base = mode === 'dark' ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background, card: background } };
  }, [mode, background]);
};
