import { Platform } from 'react-native';
import { Path, type PathProps, Svg, type SvgProps } from 'react-native-svg';

import { type HitSlop, PressableOpacityV2 } from '../layout/Pressable';

export type IconProps = Omit<SvgProps, 'hitSlop'> & { hitSlop?: HitSlop };

const glyphBox = 256;

type GlyphPathProps = Omit<PathProps, 'd'> & { path: string; size: number; left?: number; top?: number; turn?: number };

/** A glyph inside another drawing, in that drawing's coordinates. */
export const GlyphPath = ({ path, size, left = 0, top = 0, turn = 0, strokeWidth, ...props }: GlyphPathProps) => {
  const scale = size / glyphBox;
  const outline = strokeWidth === undefined ? {} : { strokeWidth: Number(strokeWidth) / scale };
  return (
    <Path
      {...props}
      {...outline}
      d={path}
      transform={`translate(${left} ${top}) rotate(${turn} ${size / 2} ${size / 2}) scale(${scale})`}
    />
  );
};

// Browsers paint elements without a position below positioned ones.
const inOrder = Platform.OS === 'web' && ({ position: 'relative' } as const);

/** SVG surface for every icon. With `onPress` it is a button and needs an `accessibilityLabel`. */
export const Drawing = ({
  onPress,
  hitSlop,
  accessibilityLabel,
  testID,
  style,
  fill = 'none',
  ...props
}: IconProps) => {
  if (!onPress) return <Svg aria-hidden {...props} fill={fill} testID={testID} style={[inOrder, style]} />;
  return (
    <PressableOpacityV2
      onPress={onPress}
      hitSlop={hitSlop}
      style={style}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    >
      <Svg aria-hidden {...props} fill={fill} />
    </PressableOpacityV2>
  );
};

export type GlyphProps = IconProps & {
  /** Path from `glyphs`, `moreGlyphs` or `olderGlyphs`. */
  path: string;
  /** Coordinate system of `strokeWidth`. */
  box?: readonly [width: number, height: number];
  turn?: number;
};

export const Glyph = ({ path, box = [24, 24], turn, fill, stroke, strokeWidth, ...props }: GlyphProps) => {
  const [width, height] = box;
  const size = Math.min(width, height);
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
      <GlyphPath
        path={path}
        size={size}
        left={(width - size) / 2}
        top={(height - size) / 2}
        turn={turn}
        fill={fill}
        stroke={stroke}
        strokeWidth={strokeWidth}
      />
    </Drawing>
  );
};
