/*
 * Holds the chart colours of strategies by theme name and light or dark mode, along with two
 * colours for stocks. The table is built once, when the module loads, by a helper that derives the
 * transparent variant of the main colour. A lookup takes a name and a mode and falls back to the
 * default theme when the name has no entry. The hook does the same lookup and takes the mode from
 * the theme context if the caller gives none.
 */
import { generalLogger } from '../../../core/reporting/loggers';
import { ownValue } from '../../../utils/json';
import { withHexOpacity } from './palettes';
import type { ThemeMode } from './types';
import { useTheme } from './useTheme';

/**
 * The transparent variant changes just the closing `1)`: 'rgba(96, 63, 176, 1)' becomes 'rgba(96,
 * 63, 176, 0)'. A colour in another notation, such as hex, would come back unchanged and stay
 * opaque.
 */
const strategyTheme = (primary: string, ...weightGradientColors: string[]) => ({
  weightGradientColors,
  primary,
  primaryTransparent: primary.replace(/1\)$/, '0)'),
});

type StrategyColorTheme = ReturnType<typeof strategyTheme>;

export const DEFAULT_STRATEGY_COLOR_THEME = 'purple';

export const velorThemes: Record<string, Record<ThemeMode, StrategyColorTheme>> = {
  purple: {
    light: strategyTheme('rgba(96, 63, 176, 1)', 'rgba(96, 63, 176, 1)', 'rgba(144, 119, 199, 1)'),
    dark: strategyTheme('rgba(144, 119, 199, 1)', 'rgba(64, 44, 154, 1)', 'rgba(144, 119, 199, 1)'),
  },
  green: {
    light: strategyTheme('rgba(69, 122, 59, 1)', 'rgba(69, 122, 59, 1)', 'rgba(145, 196, 138, 1)'),
    dark: strategyTheme('rgba(145,196,138, 1)', 'rgba(69, 122, 59, 1)', 'rgba(145, 196, 138, 1)'),
  },
  blue: {
    light: strategyTheme('rgba(63,81,181, 1)', 'rgba(40, 53, 147, 1)', 'rgba(121, 134, 203, 1)'),
    dark: strategyTheme('rgba(121, 134, 203, 1)', 'rgba(40, 53, 147, 1)', 'rgba(121, 134, 203, 1)'),
  },
  amber: {
    light: strategyTheme('rgba(239, 108, 0, 1)', 'rgba(239, 108, 0, 1)', 'rgba(255, 183, 77, 1)'),
    dark: strategyTheme('rgba(255, 183, 77, 1)', 'rgba(239, 108, 0, 1)', 'rgba(255, 183, 77, 1)'),
  },
  monochrome: {
    light: strategyTheme('rgba(32, 33, 36, 1)', 'rgba(32, 33, 36, 1)'),
    dark: strategyTheme('rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 1)'),
  },
};

/** Chart colours of a strategy. The service sends the theme's name. */
export const getVelorColorTheme = (name: string, mode: ThemeMode) => {
  const known = ownValue(velorThemes, name);
  if (known) return known[mode];
  const standard = DEFAULT_STRATEGY_COLOR_THEME;
  // An unknown name is logged, yet the caller still gets colours to draw with.
  generalLogger.error('Unsupported theme: ', name, `defaulting to Color Theme ${standard} with mode: ${mode}`);
  // The `!` holds as long as the default constant names a key of `velorThemes`.
  return velorThemes[standard]![mode];
};

export const useVelorColorTheme = (name: string, mode?: ThemeMode) => {
  // Called even when `mode` is given, since hooks must run in the same order on each render.
  const theme = useTheme();
  return getVelorColorTheme(name, mode ?? theme.mode);
};

export const useStocksAccentColor_SHOULD_COME_FROM_SERVER = (opacity?: number) => withHexOpacity('#5E8BFF', opacity);

export const STOCK_HIGHLIGHT_COLOR = '#DFE8FF';

export const useStockHighlightColor_SHOULD_COME_FROM_SERVER = (opacity?: number) =>
  withHexOpacity(STOCK_HIGHLIGHT_COLOR, opacity);
