/*
 * Describes the theme that is shared through context: `preference` is what the user chose and may
 * be 'automatic', while `mode` is the resolved result and is either light or dark.
 */
import type { Palette } from './palettes';

export type ThemeMode = 'light' | 'dark';

export type ThemePreference = 'automatic' | 'always-light' | 'always-dark';

/** Palette of the theme. */
export type ColorTheme = { type: 'vdl' | 'fendo' } | { type: 'single_color'; color: string };

export interface ThemeValue {
  mode: ThemeMode;
  colors: Palette;
  colorTheme: ColorTheme;
  setColorTheme_INTERNAL_ONLY: (colorTheme: ColorTheme) => void;
  useFendo: boolean;
  setUseFendo_INTERNAL_ONLY: (on: boolean) => void;
  preference: ThemePreference;
  setPreference: (preference: ThemePreference) => unknown;
  hasAutomaticThemeMode: boolean;
}
