import { type ComponentProps, memo, type PropsWithChildren, type ReactNode, useMemo, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onVisibleLayout } from '../../../core/hooks/useOnLayoutMeasurements';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { InlineText, VelorText } from '../../../design/foundations/text/Text';
import { type TextKey, useMakeTextStyles } from '../../../design/foundations/text/textStyles';
import { useColor } from '../../../design/foundations/theme/colors';
import { AssetClassHeaderBackground } from '../../../design/server/AssetClassHeaderBackground';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { NAVBAR_HEIGHT, TITLE_HEIGHT } from './measures';

type StrategyHeaderBodyProps = {
  title?: string | null;
  organisation?: string | null;
  gradient?: ComponentProps<typeof AssetClassHeaderBackground>['gradient'] | null;
  image?: ComponentProps<typeof AssetClassHeaderBackground>['image'];
  /** Scroll position of the list. */
  scrollY: Animated.Value;
  /** Text style of the title before collapsing. */
  titleStyle?: TextKey;
  collapsedTitleStyle?: TextKey;
  /** Height of the title area, which is also the distance that the header collapses. */
  titleHeight?: number;
  /** Centres the title and shows this below it until the header starts to collapse. */
  beneathCentredTitle?: ReactNode;
  /** Right side of the row with the back button. */
  CTA?: ReactNode;
};

const noGradient = { default: { colors: ['transparent', 'transparent'] } };

const GUTTER = 20;
/** Distance that the title moves to the right, past the back button. */
const TITLE_SHIFT = 36;
/** Space between the title and the content below. */
const SPACE_BELOW = 12;

/** Point of the collapse, from 0 to 1, at which the content below a centred title has disappeared. */
const EARLY_END = 0.2;

/** Interpolates between two values during the collapse, or during a part of it. */
const useCollapse = (scrollY: Animated.Value, distance: number) =>
  useMemo(
    () =>
      (from: number, to: number, [start, end] = [0, 1]) =>
        scrollY.interpolate({
          inputRange: [start! * distance, end! * distance],
          outputRange: [from, to],
          extrapolate: 'clamp',
        }),
    [scrollY, distance],
  );

type TitleMoves = Required<Pick<StrategyHeaderBodyProps, 'titleStyle' | 'collapsedTitleStyle'>> & {
  collapse: ReturnType<typeof useCollapse>;
  isCentred: boolean;
};

/** Scales the title down if necessary, so that it fits on one line. */
const useTitleMoves = ({ titleStyle, collapsedTitleStyle, collapse, isCentred }: TitleMoves) => {
  const style = useMakeTextStyles({ baseStyle: titleStyle });
  const collapsed = useMakeTextStyles({ baseStyle: collapsedTitleStyle });
  const { width: screen } = useWindowDimensions();
  const [{ width, height }, setSize] = useState({ width: 0, height: style.lineHeight ?? 0 });
  const transform = useMemo(() => {
    const room = screen - 2 * GUTTER;
    const roomBesideButton = room - (isCentred ? 2 : 1) * TITLE_SHIFT;
    const scale = Math.min(1, room / (width || 1));
    const end = Math.min((collapsed.fontSize ?? 16) / (style.fontSize ?? 24), roomBesideButton / (width || 1));
    if (isCentred) return [{ scale: collapse(scale, end) }];
    // Views scale around their centre; this keeps the left edge in place.
    const left = (size: number) => ((size - 1) * width) / 2;
    return [{ translateX: collapse(left(scale), TITLE_SHIFT + left(end)) }, { scale: collapse(scale, end) }];
  }, [screen, width, collapsed.fontSize, style.fontSize, collapse, isCentred]);
  return { style, transform, height, measure: onVisibleLayout(setSize) };
};

const StrategyHeaderBody = memo(
  ({
    title,
    organisation,
    gradient,
    image,
    scrollY,
    titleStyle = 'heading-2',
    collapsedTitleStyle = 'heading-3',
    titleHeight = TITLE_HEIGHT,
    beneathCentredTitle,
    CTA,
  }: StrategyHeaderBodyProps) => {
    const { top } = useSafeAreaInsets();
    const height = top + NAVBAR_HEIGHT + titleHeight;
    const collapse = useCollapse(scrollY, titleHeight);
    const isCentred = beneathCentredTitle !== undefined;
    const {
      style,
      transform,
      height: lineHeight,
      measure,
    } = useTitleMoves({ titleStyle, collapsedTitleStyle, collapse, isCentred });
    const divider = useColor('surface.divider');
    const moves = useMemo(
      () => ({
        decoration: collapse(1, 0),
        row: collapse(top, top + titleHeight),
        // Ends on the same line as the back button.
        title: collapse(top + NAVBAR_HEIGHT, top + titleHeight + (NAVBAR_HEIGHT - lineHeight) / 2),
        beneath: collapse(1, 0, [0, EARLY_END]),
        divider: collapse(0, 1, [0.5, 1]),
        organisation: {
          opacity: collapse(1, 0),
          transform: [{ translateX: collapse(0, TITLE_SHIFT) }, { translateY: collapse(0, -4) }],
        },
      }),
      [collapse, top, titleHeight, lineHeight],
    );
    return (
      <View style={[styles.body, { height }]}>
        <AssetClassHeaderBackground
          height={height}
          gradient={gradient ?? noGradient}
          image={image}
          decorationOpacity={moves.decoration}
          style={styles.layer}
        />
        <Animated.View
          style={[
            styles.layer,
            styles.title,
            { height: titleHeight, transform: [{ translateY: moves.title }] },
            isCentred && styles.centred,
          ]}
        >
          <View style={[styles.oneLine, isCentred && styles.centred]}>
            <Animated.View onLayout={measure} style={{ transform }}>
              <InlineText role="heading" numberOfLines={1} style={[style, styles.titleText]}>
                {title}
              </InlineText>
            </Animated.View>
          </View>
          {isCentred && <Animated.View style={{ opacity: moves.beneath }}>{beneathCentredTitle}</Animated.View>}
          {organisation ? (
            <Animated.View style={moves.organisation}>
              <VelorText.Caption numberOfLines={1}>{`by ${organisation}`}</VelorText.Caption>
            </Animated.View>
          ) : (
            !isCentred && <Spacer.V spacing={5} />
          )}
        </Animated.View>
        <Animated.View style={[styles.layer, styles.row, { transform: [{ translateY: moves.row }] }]}>
          <VelorPadded horizontalOnly useFlex={false}>
            <AppBar.ConnectedBackRow CTA={CTA} />
          </VelorPadded>
        </Animated.View>
        {isCentred && <Animated.View style={[styles.divider, { backgroundColor: divider, opacity: moves.divider }]} />}
      </View>
    );
  },
);

/** Header on top of a list that collapses during scrolling. Its children, such as tabs, stay visible. */
export const CollapsingHeader = ({ children, ...body }: PropsWithChildren<StrategyHeaderBodyProps>) => {
  const { scrollY, titleHeight = TITLE_HEIGHT } = body;
  const backgroundColor = useColor('surface.background');
  const translateY = useCollapse(scrollY, titleHeight)(0, -titleHeight);
  return (
    <Animated.View style={[styles.layer, styles.header, { backgroundColor, transform: [{ translateY }] }]}>
      <StrategyHeaderBody {...body} />
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  body: { overflow: 'hidden' },
  // Rendered before the list, so that screen readers and the Tab key reach it first.
  header: { zIndex: 1 },
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  title: {
    paddingBottom: SPACE_BELOW,
    paddingHorizontal: GUTTER,
    alignItems: 'flex-start',
    pointerEvents: 'none',
  },
  centred: { alignItems: 'center' },
  divider: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1 },
  // Wider than any title: a long one is scaled down instead of cut off.
  oneLine: { width: 2000, alignItems: 'flex-start' },
  titleText: { letterSpacing: -0.46 },
  row: { height: NAVBAR_HEIGHT, justifyContent: 'center' },
});
