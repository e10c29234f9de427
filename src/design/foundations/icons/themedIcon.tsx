import { useColor } from '../theme/colors';
import type { ColorToken } from '../theme/palettes';
import { Glyph, type GlyphProps, type IconProps } from './Glyph';
import { type GlyphName, glyphs } from './glyphs.data';

export type ThemedIconProps = IconProps & { colorSetting?: ColorToken };
type Defaults = Partial<Pick<GlyphProps, 'box' | 'turn' | 'width' | 'height' | 'accessibilityLabel'>>;

/** An icon that takes its colour from the theme unless its caller gives a `fill`. */
export const themedIcon = (glyph: GlyphName, token: ColorToken = 'icon.primary', defaults: Defaults = {}) =>
  function ThemedIcon({ fill, color, colorSetting, ...props }: ThemedIconProps) {
    const themeColor = useColor(colorSetting || token);
    return <Glyph path={glyphs[glyph]} {...defaults} {...props} fill={fill || color || themeColor} />;
  };
