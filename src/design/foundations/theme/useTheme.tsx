import { createContext, useContext } from 'react';

import { vdlColors_DEPRECATED } from './palettes';
import type { ThemeValue } from './types';

const nothing = () => {};

export const ThemeValueContext = createContext<ThemeValue>({
  mode: 'dark',
  colors: vdlColors_DEPRECATED,
  colorTheme: { type: 'vdl' },
  setColorTheme_INTERNAL_ONLY: nothing,
  useFendo: false,
  setUseFendo_INTERNAL_ONLY: nothing,
  preference: 'automatic',
  setPreference: nothing,
  hasAutomaticThemeMode: true,
});

export const useTheme = () => useContext(ThemeValueContext);
