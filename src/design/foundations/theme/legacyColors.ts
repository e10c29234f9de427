/*
 * Looks up a legacy colour by key, either one colour for both modes or one for each.
 */
import { settings } from './legacyColors.data';
import type { ThemeMode } from './types';

export type LegacyColor = keyof typeof settings;

export const getColorSetting = (key: LegacyColor, mode: ThemeMode) => {
  // The wider type allows for a missing key at runtime.
  const setting: string | Record<ThemeMode, string> | undefined = settings[key];
  const color = typeof setting === 'string' ? setting : setting?.[mode];
  if (!color) throw new Error(`Color could not be found for setting and mode ${key} ${mode}`);
  return color;
};
