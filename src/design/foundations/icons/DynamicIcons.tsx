import { type ComponentType, memo } from 'react';
import { Linking } from 'react-native';
import { Circle } from 'react-native-svg';

import { Drawing, Glyph, type IconProps } from './Glyph';
import { type OlderGlyph, olderGlyphs } from './olderGlyphs.data';
import { Wordmark } from './VelorLogo';

type DynamicIconProps = Omit<IconProps, 'width' | 'height' | 'color' | 'fill'> & {
  width?: number;
  height?: number;
  color?: string;
  /** Opened on press if there is no `onPress`. */
  href?: string;
};

const createDynamicIcon = (Picture: ComponentType<IconProps>, defaultWidth: number, defaultHeight: number) =>
  memo(
    ({
      width = defaultWidth,
      height = defaultHeight,
      color = '#202124',
      style,
      href,
      onPress = href ? () => void Linking.openURL(href) : undefined,
      ...props
    }: DynamicIconProps) => (
      // A pressable icon ignores sizes in its style.
      <Picture
        {...props}
        width={width}
        height={height}
        fill={color}
        onPress={onPress}
        style={onPress ? [style, { width, height }] : style}
      />
    ),
  );

// Glyphs include a margin. Very wide or very tall icons are cropped to their shape.
const glyph = (name: OlderGlyph, width: number, height: number, cut?: string) =>
  createDynamicIcon(
    (props) => <Glyph path={olderGlyphs[name]} box={[256, 256]} {...props} {...(cut && { viewBox: cut })} />,
    width,
    height,
  );

const Dot = ({ fill, ...props }: IconProps) => (
  <Drawing viewBox="0 0 2 2" {...props}>
    <Circle cx={1} cy={1} r={1} fill={fill} />
  </Drawing>
);

export const DynamicIcons = {
  ClippyPause: glyph('pause/fill', 24, 24),
  ClippyPlay: glyph('play/fill', 24, 24),
  ClippyBackward: glyph('rewind', 24, 24),
  ClippyForward: glyph('fast-forward', 24, 24),
  ArrowDownward: glyph('arrow-down', 24, 24),
  ArrowForward: glyph('arrow-right', 24, 24),
  ArrowCollapse: glyph('arrows-in', 20, 20),
  ArrowExpand: glyph('arrows-out', 20, 20),
  ArrowUpward: glyph('arrow-up', 24, 24),
  BarChart: glyph('chart-bar', 14, 14),
  Bank: glyph('bank', 19, 20),
  Checkmark: glyph('check', 18, 14, '32 64 200 144'),
  CoinStack: glyph('coins', 24, 24),
  Cog: glyph('gear', 16, 16),
  DollarInCircle: glyph('currency-circle-dollar', 20, 20),
  DotGridOffset: glyph('dots-nine', 16, 16),
  Ellipse: createDynamicIcon(Dot, 2, 2),
  Exclamation: glyph('exclamation-mark', 4, 18, '112 40 32 176'),
  Folder: glyph('folder', 20, 16, '24 40 208 176'),
  FacebookLogo: glyph('facebook-logo', 15, 15),
  Highlight: glyph('highlighter', 16, 16),
  Hamburger: glyph('list', 32, 32),
  InstagramLogo: glyph('instagram-logo', 15, 15),
  LinkedinLogo: glyph('linkedin-logo', 15, 15),
  MediumLogo: glyph('medium-logo', 18, 14, '8 64 240 128'),
  Minus: glyph('minus', 32, 32),
  Pencil: glyph('pencil-simple', 19, 18),
  Person: glyph('user', 16, 16),
  Percent: glyph('percent', 16, 16),
  Play: glyph('play', 20, 20),
  Plus: glyph('plus', 24, 24),
  RepeatArrowCircle: glyph('arrows-clockwise', 16, 22),
  Search: glyph('magnifying-glass', 18, 18),
  Send: glyph('paper-plane-right', 22, 18),
  VelorLogo: createDynamicIcon(Wordmark, 50, 16),
  TwitterLogo: glyph('twitter-logo', 18, 15, '32 40 216 192'),
  UpArrowInCircle: glyph('arrow-circle-up', 20, 20),
  VolumeUp: glyph('speaker-high', 18, 18),
  TrashCan: glyph('trash', 24, 24),
};
