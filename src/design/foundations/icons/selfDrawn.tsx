/*
 * Draws the icons that need more than a single themed glyph: badges, rings, charts and shapes
 * repeated by a loop. Factories cover groups that share a layout, and each returns a component.
 * Colour comes from one of four places: the light or dark ink, an older colour setting by name, a
 * colour passed by the caller, or a fixed value. Where props are spread after the default size,
 * callers can override it.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { useColorSetting_DEPRECATED, useLightOrDark } from '../theme/colors';
import type { LegacyColor } from '../theme/legacyColors';
import { Drawing, Glyph, GlyphPath, type IconProps } from './Glyph';
import { type OlderGlyph, olderGlyphs } from './olderGlyphs.data';

/**
 * velorColor is the name of a colour setting, resolved by a hook, not a colour value like fill or
 * color.
 */
type KeyProps = IconProps & { velorColor?: LegacyColor };

const useInk = () => useLightOrDark('#202124', 'white');

/** The drawing keeps its size: a larger surface only adds space on the right and at the bottom. */
const uploadIcon = (glyph: OlderGlyph, height: number) =>
  function UploadIcon(props: IconProps) {
    const color = useInk();
    // No viewBox is given, so the glyph stays 22 in size. The top offset uses the height bound at
    // load, not the caller's: 23 gives 0.5 and 22 gives 0.
    return (
      <Drawing width={22} height={height} {...props}>
        <GlyphPath path={olderGlyphs[glyph]} size={22} top={(height - 22) / 2} fill={color} />
      </Drawing>
    );
  };

export const Camera = uploadIcon('camera-plus', 23);
export const Picture = uploadIcon('image-square', 23);
export const Pdf = uploadIcon('file-pdf', 22);

/**
 * Centres the mark on x, y. The dot is a line only 0.1 long that the round caps make visible; with
 * caps of 0.7 the mark reaches 3.7 above and below the centre.
 */
const exclamation = (x: number, y: number) => (
  <Path
    d={`M${x} ${y - 3}V${y + 0.5}M${x} ${y + 2.9}V${y + 3}`}
    stroke="white"
    strokeWidth={1.4}
    strokeLinecap="round"
  />
);

type HomeAlertProps = IconProps & { iconColor?: LegacyColor; alertColor?: LegacyColor };

export const HomeAlert = ({ iconColor, alertColor = 'velorHighlight', ...props }: HomeAlertProps) => {
  // An empty iconColor also falls back to the default here, whereas alertColor's default applies
  // only when it is undefined.
  const house = useColorSetting_DEPRECATED(iconColor || 'Buttons.circle.background.highlight');
  const badge = useColorSetting_DEPRECATED(alertColor);
  // The badge is painted after the house, so it covers the roof's right side. Its circle spans
  // 13.5 to 24.5 and fits the width of 25.
  return (
    <Drawing width={25} height={24} viewBox="0 0 25 24" {...props}>
      <GlyphPath path={olderGlyphs.house} size={24} fill={house} />
      <Circle cx={19} cy={6} r={5.5} fill={badge} />
      {exclamation(19, 6)}
    </Drawing>
  );
};

export const TriggerActive = ({ velorColor = 'velorHighlight', ...props }: KeyProps) => (
  <Drawing width={14} height={14} viewBox="0 0 14 14" {...props}>
    <Circle cx={7} cy={7} r={7} fill={useColorSetting_DEPRECATED(velorColor)} />
    {exclamation(7, 7)}
  </Drawing>
);

/**
 * The heart is 18 in size and starts at 18, 19, so it ends exactly at the bottom right corner, 36,
 * 37.
 */
export const GiftIconWithHeart = () => (
  <Drawing width={36} height={37} viewBox="0 0 36 37">
    <GlyphPath path={olderGlyphs.gift} size={36} fill={useLightOrDark('rgb(69, 107, 242)', 'white')} />
    <GlyphPath path={olderGlyphs['heart/fill']} size={18} left={18} top={19} fill="#FA5914" />
  </Drawing>
);

export const PoolLifeRing = ({ fill }: Pick<IconProps, 'fill'>) => (
  <Glyph path={olderGlyphs.lifebuoy} box={[20, 20]} fill={fill} />
);

/**
 * Radius plus half the stroke should not exceed 4, or the ring is cut off by its box of 8. Both
 * uses reach exactly 4: 3 + 1 and 3.5 + 0.5.
 */
const ring = (radius: number, strokeWidth: number, filled: boolean, size: { width: number; height: number }) =>
  function Ring({ velorColor = 'deemphasisText', ...props }: KeyProps) {
    const color = useColorSetting_DEPRECATED(velorColor);
    return (
      <Drawing {...size} viewBox="0 0 8 8" {...props}>
        <Circle cx={4} cy={4} r={radius} stroke={color} strokeWidth={strokeWidth} fill={filled ? color : 'none'} />
      </Drawing>
    );
  };

export const HollowCircle = ring(3, 2, false, { width: 8, height: 8 });
/**
 * Under SVG's default fitting, the square drawing shrinks to the width of 3 and sits in the middle
 * of the height of 12.
 */
export const FilledCircle = ring(3.5, 1, true, { width: 3, height: 12 });

const stockLine = (color: string, d: string) => (props: IconProps) => (
  <Drawing width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Path d={d} stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
  </Drawing>
);

export const StockUp = stockLine('#008B00', 'M3 17L9 11L13 15L21 7M15.5 7H21V12.5');
/**
 * Mirrors the rising line about y 12: heights 17, 11, 15, 7 become 7, 13, 9, 17.
 */
export const StockDown = stockLine('#F14139', 'M3 7L9 13L13 9L21 17M15.5 17H21V11.5');

/**
 * The caller's colour goes to draw as it is. There is no theme fallback, so a missing colour
 * arrives as undefined. The viewBox keeps the original numbers when props change the size.
 */
const inColor =
  (width: number, height: number, draw: (color: IconProps['color']) => ReactNode) => (props: IconProps) => (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
      {draw(props.color)}
    </Drawing>
  );

export const Shield = inColor(18, 22, (color) => (
  <>
    <Path
      d="M9 1L17 4V10.5C17 15.5 13.6 19.4 9 21C4.4 19.4 1 15.5 1 10.5V4Z"
      stroke={color}
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
    <Path d="M5.5 11L8 13.5L12.7 8.5" stroke={color} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
  </>
));
/**
 * The colour is applied at 54 percent opacity, so the bars look paler than the value passed in.
 */
export const Funnel = inColor(24, 24, (color) => (
  <Path d="M3 6H21V8H3ZM6 11H18V13H6ZM10 16H14V18H10Z" fill={color} fillOpacity={0.54} />
));
export const Rocket = inColor(26, 26, (color) => (
  <GlyphPath path={olderGlyphs['rocket-launch']} size={26} fill={color} />
));
export const Search = inColor(24, 24, (color) => (
  <GlyphPath path={olderGlyphs['magnifying-glass']} size={24} fill={color} />
));
export const Cellular = inColor(24, 24, (color) => (
  <Path d="M4 15H8V20H4ZM10 10H14V20H10ZM16 4H20V20H16Z" fill={color} />
));

/** Leaves along a curved branch: x, y and rotation. */
const leaves = [
  [3.4, 20.4, 78],
  [7.2, 18.2, 55],
  [9.8, 14.6, 32],
  [10.9, 10.4, 10],
  [10.2, 6.2, -14],
] as const;

/**
 * Draws one branch and its mirror image around the middle, 14.5 of 29: a leaf at x 3.4 lands at
 * 17.9 and 11.1. The rotation is the leaf's key, so each entry in the list needs a different one.
 */
export const Laurel = inColor(29, 25, (color) =>
  [1, -1].map((side) => (
    <G key={side} transform={`translate(14.5 0) scale(${side} 1)`}>
      <Path d="M0.8 22.6C7 21.6 11.4 15.6 9.4 4.6" stroke={color} strokeWidth={0.9} strokeLinecap="round" />
      {leaves.map(([x, y, lean]) => (
        <G key={lean} transform={`translate(${x} ${y}) rotate(${lean})`} fill={color}>
          <Path d="M0.6 0C2.6 -0.8 3.4 -3 2.6 -5C0.8 -4 0 -1.8 0.6 0Z" />
          <Path d="M-1 0.4C-3 -0.4 -3.8 -2.6 -3 -4.6C-1.2 -3.6 -0.4 -1.4 -1 0.4Z" />
        </G>
      ))}
    </G>
  )),
);

/**
 * The quarter has the same radius of 8 as the rest, but its centre is moved 2 right and 2 up,
 * which leaves the gap. Only the larger part follows the colour setting.
 */
export const PieChart = (props: IconProps) => (
  <Drawing width={19} height={19} viewBox="0 0 19 19" {...props}>
    <Path d="M8.5 2.5V10.5H16.5A8 8 0 1 1 8.5 2.5Z" fill={useColorSetting_DEPRECATED('velorHighlight')} />
    <Path d="M10.5 0.5A8 8 0 0 1 18.5 8.5H10.5Z" fill="#DFE0E4" />
  </Drawing>
);

/**
 * Each line is interrupted around its knob, so it doesn't show through the unfilled ring: the
 * upper gap runs from 6.5 to 10.5 around 8.5.
 */
export const PerformanceSettings = ({ fill = '#606165' }: Pick<IconProps, 'fill'>) => (
  <Drawing width={14} height={14} viewBox="0 0 14 14">
    <Path d="M0.5 4H6.5M10.5 4H13.5M0.5 10H3.5M7.5 10H13.5" stroke={fill} strokeWidth={1.2} strokeLinecap="round" />
    <Circle cx={8.5} cy={4} r={1.9} stroke={fill} strokeWidth={1.2} />
    <Circle cx={5.5} cy={10} r={1.9} stroke={fill} strokeWidth={1.2} />
  </Drawing>
);

export const TripleTakeIcon = (props: IconProps) => {
  const color = useInk();
  // The three bars are 10 high with gaps of 2, which makes 34. Fitted into a square of 20, they
  // come out about 8 wide.
  return (
    <Drawing width={20} height={20} viewBox="0 0 14 34" {...props}>
      {[0, 12, 24].map((y) => (
        <Rect key={y} y={y} width={14} height={10} rx={5} fill={color} />
      ))}
    </Drawing>
  );
};
