import { throwErrorSafe } from '../../../core/reporting/errors';
import { getColorSetting, type LegacyColor } from './legacyColors';
import { type ColorToken, getThemedColor_PREFER_THE_HOOK } from './palettes';
import type { ThemeMode } from './types';
import { useTheme } from './useTheme';

/** Default way to get a colour in components. */
export const useColor = (token: ColorToken, opacity?: number, mode?: ThemeMode) => {
  const theme = useTheme();
  return getThemedColor_PREFER_THE_HOOK(token, mode ?? theme.mode, theme.colors, opacity);
};

/** For a token passed by the caller: an unknown one is reported and gives undefined. */
export const useSafeColorSettingV2 = (token?: ColorToken) => {
  const { mode, colors } = useTheme();
  if (!token) return undefined;
  try {
    return getThemedColor_PREFER_THE_HOOK(token, mode, colors);
  } catch (error) {
    throwErrorSafe(error as Error);
    return undefined;
  }
};

export const useLightOrDark = <Light, Dark>(light: Light, dark: Dark) => (useTheme().mode === 'light' ? light : dark);

export const useFendoEnabled = () => useTheme().useFendo;

export const useColorSetting_DEPRECATED = (key: LegacyColor, mode?: ThemeMode) => {
  const theme = useTheme();
  return getColorSetting(key, mode ?? theme.mode);
};
