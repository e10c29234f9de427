import { useColor } from '../theme/colors';
import type { ColorToken } from '../theme/palettes';
import { Glyph, type GlyphProps, type IconProps } from './Glyph';

export type ThemedIconProps = IconProps & { colorSetting?: ColorToken };
type Defaults = Partial<Pick<GlyphProps, 'box' | 'turn' | 'width' | 'height' | 'accessibilityLabel'>>;

/** An icon in a theme colour, unless the caller sets `fill`. */
export const themedIcon = (path: string, token: ColorToken = 'icon.primary', defaults: Defaults = {}) =>
  function ThemedIcon({ fill, color, colorSetting, ...props }: ThemedIconProps) {
    const themeColor = useColor(colorSetting || token);
    return <Glyph path={path} {...defaults} {...props} fill={fill || color || themeColor} />;
  };
