/*
 * Turns a text key and a few options into one flat style object. The base style comes from the
 * data tables: the Fendo variant for the current platform if that design is on and has the key,
 * otherwise the Velor one. The colour comes from the theme, so the result changes with the mode
 * and the palette.
 */
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { os } from '../../../platform/os';
import { getColorSetting, type LegacyColor } from '../theme/legacyColors';
import { type ColorToken, getThemedColor_PREFER_THE_HOOK } from '../theme/palettes';
import { useTheme } from '../theme/useTheme';
import { FendoVelorTextStyles, VelorTextStyles } from './styles.data';

export type TextKey = keyof typeof VelorTextStyles;

export const VelorBoldFamily = 'Inter-Medium';
export const InterRegular = 'Inter-Regular';

/**
 * `Object.hasOwn` ignores inherited names such as "toString", which `in` would accept.
 */
export const isFendoTextKey = (key: string): key is keyof typeof FendoVelorTextStyles =>
  Object.hasOwn(FendoVelorTextStyles, key);

export interface TextStyleOptions {
  baseStyle: TextKey;
  velorColor_DEPRECATED?: LegacyColor;
  style?: StyleProp<TextStyle>;
  centered?: boolean;
  overrideColor?: string;
  color?: ColorToken;
}

/** Style of a text key, for components that render text without `VelorText`, such as inputs and animated text. */
export const useMakeTextStyles = (
  { baseStyle, velorColor_DEPRECATED, style, centered, overrideColor, color }: TextStyleOptions,
  defaultColor: ColorToken = 'text.primary',
) => {
  const { mode, colors, useFendo } = useTheme();
  return useMemo(() => {
    const base: TextStyle =
      useFendo && isFendoTextKey(baseStyle) ? FendoVelorTextStyles[baseStyle][os] : VelorTextStyles[baseStyle];
    const own = StyleSheet.flatten(style);
    // A token in `color` beats the legacy colour, and `defaultColor` applies only when neither is
    // given.
    const named =
      velorColor_DEPRECATED && !color
        ? getColorSetting(velorColor_DEPRECATED, mode)
        : getThemedColor_PREFER_THE_HOOK(color ?? defaultColor, mode, colors);
    // The order matters: `own` can replace the weight and alignment, but a colour in `style` is
    // always overwritten by the last property.
    return {
      ...base,
      fontWeight: base.fontWeight ?? 'normal',
      textAlign: centered ? 'center' : undefined,
      ...own,
      color: overrideColor ?? named,
    } satisfies TextStyle;
  }, [mode, colors, useFendo, baseStyle, velorColor_DEPRECATED, style, centered, overrideColor, color, defaultColor]);
};
