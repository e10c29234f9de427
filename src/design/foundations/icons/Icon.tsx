import { type ComponentType, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Text as SvgText } from 'react-native-svg';

import { VelorPressable } from '../layout/Pressable';
import { useColor, useColorSetting_DEPRECATED } from '../theme/colors';
import type { LegacyColor } from '../theme/legacyColors';
import type { ColorToken } from '../theme/palettes';
import { SvgALaCarte, SvgRecommended } from './drawnIcons';
import { DynamicIcons } from './DynamicIcons';
import { Drawing, Glyph, GlyphPath, type GlyphProps, type IconProps } from './Glyph';
import { type OlderGlyph, olderGlyphs } from './olderGlyphs.data';
import * as selfDrawn from './selfDrawn';
import { themedIcon } from './themedIcon';
import { useAspectRatio } from './useAspectRatio';
import { VelorIcon } from './VelorIcon';
import { VelorLogo } from './VelorLogo';

type Size = { height?: number; width?: number };
type GeneralIconProps = Size & { velorColor?: LegacyColor; colorV2?: ColorToken };

const makeGeneralIcon = (name: keyof typeof DynamicIcons, defaultHeight: number, defaultWidth: number) => {
  const DynamicIcon = DynamicIcons[name];
  const GeneralIcon = ({ velorColor, colorV2, height = defaultHeight, width = defaultWidth }: GeneralIconProps) => {
    const legacyColor = useColorSetting_DEPRECATED(velorColor || 'velorIcon.general');
    const tokenColor = useColor(colorV2 || 'icon.secondary');
    return <DynamicIcon height={height} width={width} color={colorV2 ? tokenColor : legacyColor} />;
  };
  return VelorPressable(memo(GeneralIcon), 0.7);
};

type ColorKeyProps = Size & { color?: LegacyColor };
type DrawnProps = Omit<IconProps, 'color' | 'height' | 'width'> & ColorKeyProps & { isPressable?: boolean };

const PlayIconV2 = ({ color }: { color: LegacyColor }) => (
  <VelorIcon.Play width={24} height={24} fill={useColorSetting_DEPRECATED(color)} />
);

const PlayVideoCircleV2 = ({ color, height = 24, width = 24 }: Size & { color: LegacyColor }) => (
  <Glyph path={olderGlyphs['play-circle']} height={height} width={width} fill={useColorSetting_DEPRECATED(color)} />
);

const hollowVideoIcon = (glyph: OlderGlyph) =>
  memo(({ color = 'white', height = 60, width = height, isPressable: _isPressable, ...props }: DrawnProps) => (
    <Glyph
      {...props}
      path={olderGlyphs[glyph]}
      height={height}
      width={width}
      fill={useColorSetting_DEPRECATED(color)}
    />
  ));

/** Cropped to the glyph's shape, so that the given size is the visible size. */
const proportionedVideoIcon = (glyph: OlderGlyph, ratio: number, viewBox: string) =>
  function VideoIcon({ color, ...size }: Size & { color: LegacyColor }) {
    const complete = useAspectRatio(ratio);
    const fill = useColorSetting_DEPRECATED(color);
    const { height = 24, width = 24 * ratio } = complete(size);
    return (
      <Glyph path={olderGlyphs[glyph]} box={[256, 256]} viewBox={viewBox} fill={fill} height={height} width={width} />
    );
  };

const BackArrow = ({ color, width = 18, height = 18 }: ColorKeyProps) => (
  <Glyph
    path={olderGlyphs['arrow-left']}
    width={width}
    height={height}
    fill={useColorSetting_DEPRECATED(color || 'black-white')}
  />
);

const ClockGlyph = themedIcon(olderGlyphs.clock, 'icon.secondary');
const Clock = ({ size = 13, ...props }: IconProps & { size?: number }) => (
  <ClockGlyph width={size} height={size} {...props} />
);

const CircleEmpty = ({ color, height = 20, width = height, ...props }: DrawnProps & { color: LegacyColor }) => (
  <Drawing viewBox="0 0 20 20" stroke={useColorSetting_DEPRECATED(color)} {...props} width={width} height={height}>
    <Circle cx={10} cy={10} r={9.25} strokeWidth={1.5} />
  </Drawing>
);

const keyedIcon = (glyph: OlderGlyph, defaultColor: LegacyColor) =>
  function KeyedIcon({ velorColor = defaultColor }: { velorColor?: LegacyColor }) {
    return <Glyph path={olderGlyphs[glyph]} fill={useColorSetting_DEPRECATED(velorColor)} />;
  };

const DownloadGlyph = keyedIcon('download-simple', 'buttonText');
const Download = ({ color }: { color?: LegacyColor }) => <DownloadGlyph velorColor={color} />;

const Question = () => {
  const color = useColorSetting_DEPRECATED('main');
  return (
    <Drawing width={24} height={24} viewBox="0 0 24 24">
      <GlyphPath path={olderGlyphs['chat-circle']} size={24} fill={color} />
      <SvgText
        x={12}
        y={15.6}
        fontSize={10}
        fontWeight="600"
        fontFamily="Inter-Semibold"
        textAnchor="middle"
        fill={color}
      >
        ?
      </SvgText>
    </Drawing>
  );
};

const Trophy = ({ size = 12 }: { size?: number }) => (
  <Glyph path={olderGlyphs.trophy} width={size} height={size} fill={useColor('icon.secondary')} />
);

const blueIcon = (glyph: OlderGlyph) =>
  function BlueIcon({ height = 24, width = 24 }: Size) {
    return <Glyph path={olderGlyphs[glyph]} fill="#456BF2" height={height} width={width} />;
  };

const referralIcon = (glyph: OlderGlyph, base: Required<Size>, viewBox: string) =>
  memo(({ color = 'Referrals.Icon', height, width, ...props }: DrawnProps) => {
    const complete = useAspectRatio(base.width / base.height);
    const size = height || width ? complete({ height, width }) : base;
    const fill = useColorSetting_DEPRECATED(color);
    return <Glyph {...props} path={olderGlyphs[glyph]} box={[256, 256]} viewBox={viewBox} fill={fill} {...size} />;
  });

const giftSize = { width: 34, height: 32 };
const circleSize = 88;
const Gift = referralIcon('gift', giftSize, '24 16 208 200');
const CircleDashed = referralIcon('circle-dashed', { width: circleSize, height: circleSize }, '24 24 208 208');

const makeCircle = (Inner: ComponentType<Size>, base: Required<Size>) =>
  memo(({ width, height }: Size) => {
    const size = width && height ? { width, height } : base;
    const place = { top: (circleSize - size.height) / 2, left: (circleSize - size.width) / 2 };
    return (
      <View>
        <CircleDashed />
        <View style={[styles.inner, place]}>
          <Inner {...size} />
        </View>
      </View>
    );
  });

const drawing = (glyph: OlderGlyph) => (props: Omit<GlyphProps, 'path'>) => (
  <Glyph path={olderGlyphs[glyph]} {...props} />
);

export const Icon = {
  ...selfDrawn,
  ArrowForward: makeGeneralIcon('ArrowForward', 24, 24),
  ClippyPause: makeGeneralIcon('ClippyPause', 24, 24),
  ClippyPlay: makeGeneralIcon('ClippyPlay', 24, 24),
  ClippyForward: makeGeneralIcon('ClippyForward', 24, 24),
  ClippyBackward: makeGeneralIcon('ClippyBackward', 24, 24),
  ArrowExpand: makeGeneralIcon('ArrowExpand', 20, 20),
  ArrowCollapse: makeGeneralIcon('ArrowCollapse', 20, 20),
  Audio: makeGeneralIcon('VolumeUp', 16, 16),
  BarChart: makeGeneralIcon('BarChart', 17, 20),
  Person: makeGeneralIcon('Person', 17, 20),
  Pencil: makeGeneralIcon('Pencil', 20, 20),
  Video: makeGeneralIcon('Play', 20, 20),
  Plus: makeGeneralIcon('Plus', 16, 16),
  PlayIconV2: VelorPressable(PlayIconV2),
  PlayVideoCircleV2: VelorPressable(PlayVideoCircleV2),
  PlayVideoHollowV2: VelorPressable(hollowVideoIcon('play/bold')),
  PlayVideoHollowThinV2: VelorPressable(hollowVideoIcon('play/light')),
  ReplayV2: VelorPressable(proportionedVideoIcon('arrow-counter-clockwise', 0.8, '16 24 208 208')),
  PauseIconV2: VelorPressable(proportionedVideoIcon('pause/fill', 8 / 11, '40 32 176 192')),
  PauseVideoHollowV2: hollowVideoIcon('pause'),
  BackArrow,
  Clock,
  CircleEmpty,
  SyncProblem: keyedIcon('arrows-clockwise', 'Capital.error.row.icon'),
  BuildCircle: keyedIcon('wrench', 'card.overline.title'),
  Download,
  Question,
  Trophy,
  BlueDownArrow: blueIcon('arrow-down'),
  BlueBarChart: blueIcon('chart-bar'),
  Gift,
  CircleDashed,
  Circle: { Gift: makeCircle(Gift, giftSize) },
  Warning: drawing('warning'),
  BlockedReferrer: themedIcon(olderGlyphs.prohibit, 'icon.secondary'),
  AlertCircle: drawing('warning-circle'),
  AlertCircleFilled: drawing('warning-circle/fill'),
  RightArrowInCircle: drawing('arrow-circle-right'),
  VelorLogo,
  InvestmentPreference: { Recommended: SvgRecommended, DIY: SvgALaCarte },
};

const styles = StyleSheet.create({ inner: { position: 'absolute' } });
