/*
 * Holds icons composed of several shapes or drawn from local paths. Two factories produce the
 * shields and the sort arrows, which differ only in colours or path, and their components read the
 * theme on render. The investment icons don't use the theme and are white unless given a fill.
 */
import { Path, Rect } from 'react-native-svg';

import { useColor, useLightOrDark } from '../theme/colors';
import type { ColorToken } from '../theme/palettes';
import { Drawing, GlyphPath, type IconProps } from './Glyph';
import { moreGlyphs } from './moreGlyphs.data';

/**
 * The token colours the shield and mark colours the check. A caller's fill replaces only the
 * shield colour, so it needs to contrast with mark.
 */
const shieldCheck = (token: ColorToken, mark: string) =>
  function ShieldCheck({ fill, ...props }: IconProps) {
    const color = useColor(token);
    // The check is centred across the shield: 2.5 on the left, 9 wide, which leaves 2.5 of 14 on
    // the right.
    return (
      <Drawing width={14} height={15} viewBox="0 0 14 15" {...props}>
        <Path
          d="M1.6 0.8H12.4C13 0.8 13.4 1.2 13.4 1.8V6.6C13.4 12.2 8.6 14.1 7 14.6C5.4 14.1 0.6 12.2 0.6 6.6V1.8C0.6 1.2 1 0.8 1.6 0.8Z"
          fill={fill || color}
        />
        <GlyphPath path={moreGlyphs.check} size={9} left={2.5} top={2.7} fill={mark} />
      </Drawing>
    );
  };

export const ShieldCheckLightModeSvg = shieldCheck('icon.accent', 'white');
export const ShieldCheckDarkModeSvg = shieldCheck('accent.core', '#1E1E1E');

export const AccentShieldCheckSvg = (props: IconProps) => {
  // Picks between two component types, so a change of mode mounts a new shield instead of updating
  // the old one.
  const isLight = useLightOrDark(true, false);
  return isLight ? <ShieldCheckLightModeSvg {...props} /> : <ShieldCheckDarkModeSvg {...props} />;
};

/**
 * The thin stroke in the fill's colour rounds the triangle's corners. A caller who sets only fill
 * keeps the theme colour in the outline.
 */
const sortArrow = (d: string) =>
  function SortArrow({ fill, stroke, strokeWidth = 0.5, ...props }: IconProps) {
    const color = useColor('icon.primary');
    return (
      <Drawing width={12} height={12} viewBox="0 0 12 12" {...props}>
        <Path d={d} fill={fill || color} stroke={stroke || color} strokeWidth={strokeWidth} strokeLinejoin="round" />
      </Drawing>
    );
  };

export const SortArrowDownSvg = sortArrow('M2.5 4.25H9.5L6 8.25Z');
/**
 * Mirrors the down arrow about y 6: 4.25 becomes 7.75 and the tip moves from 8.25 to 3.75.
 */
export const SortArrowUpSvg = sortArrow('M2.5 7.75H9.5L6 3.75Z');

/** Icon for choosing investments yourself: three squares and a plus. */
export const SvgALaCarte = ({ fill = 'white' }: Pick<IconProps, 'fill'>) => (
  <Drawing width={24} height={24} viewBox="0 0 24 24">
    <Rect x={3} y={3} width={8} height={8} rx={1} fill={fill} />
    <Rect x={13} y={3} width={8} height={8} rx={1} fill={fill} />
    <Rect x={3} y={13} width={8} height={8} rx={1} fill={fill} />
    <Path d="M16.25 13H17.75V16.25H21V17.75H17.75V21H16.25V17.75H13V16.25H16.25Z" fill={fill} />
  </Drawing>
);

/** Icon for a recommended allocation: a pie chart. */
export const SvgRecommended = ({ fill = 'white' }: Pick<IconProps, 'fill'>) => (
  <Drawing width={24} height={24} viewBox="0 0 24 24">
    <Path
      d="M12 2A10 10 0 1 1 12 22A10 10 0 1 1 12 2ZM11 4.06A8 8 0 0 0 11 19.94ZM13 4.06V11H19.94A8 8 0 0 0 13 4.06ZM13 13V19.94A8 8 0 0 0 19.94 13Z"
      fill={fill}
      fillRule="evenodd"
    />
  </Drawing>
);
