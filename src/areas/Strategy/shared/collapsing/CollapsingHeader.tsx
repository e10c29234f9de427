import { type ComponentProps, memo, type PropsWithChildren, type ReactNode, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { InlineText, VelorText } from '../../../../design/foundations/text/Text';
import { type TextKey, useMakeTextStyles } from '../../../../design/foundations/text/textStyles';
import { useColor } from '../../../../design/foundations/theme/colors';
import { AssetClassHeaderBackground } from '../../../../design/server/AssetClassHeaderBackground';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { NAVBAR_HEIGHT, SCROLLABLE_HEIGHT, TITLE_HEIGHT } from './measures';

type StrategyHeaderBodyProps = {
  title?: string | null;
  organisation?: string | null;
  gradient?: ComponentProps<typeof AssetClassHeaderBackground>['gradient'] | null;
  image?: ComponentProps<typeof AssetClassHeaderBackground>['image'];
  /** How far the list beneath has been scrolled. */
  scrollY: Animated.Value;
  /** Of the title, before and after the header has collapsed. */
  titleStyle?: TextKey;
  collapsedTitleStyle?: TextKey;
  /** At the right end of the row with the back button. */
  CTA?: ReactNode;
};

const noGradient = { default: { colors: ['transparent', 'transparent'] } };

const GUTTER = 20;
/** How far the title moves to the right, past the back button. */
const ASIDE = 36;
/** Keeps the title clear of what stands beneath it. */
const SPACE_BELOW = 12;

const useCollapse = (scrollY: Animated.Value) =>
  useMemo(
    () => (from: number, to: number) =>
      scrollY.interpolate({ inputRange: [0, SCROLLABLE_HEIGHT], outputRange: [from, to], extrapolate: 'clamp' }),
    [scrollY],
  );

/** The title as large as its style says, or as small as it must be to stand on one line. */
const useTitleMoves = ({
  titleStyle,
  collapsedTitleStyle,
  scrollY,
}: Required<Pick<StrategyHeaderBodyProps, 'titleStyle' | 'collapsedTitleStyle' | 'scrollY'>>) => {
  const style = useMakeTextStyles({ baseStyle: titleStyle });
  const collapsed = useMakeTextStyles({ baseStyle: collapsedTitleStyle });
  const { width: screen } = useWindowDimensions();
  const [{ width, height }, setSize] = useState({ width: 0, height: style.lineHeight ?? 0 });
  const collapse = useCollapse(scrollY);
  const transform = useMemo(() => {
    const room = screen - 2 * GUTTER;
    const scale = Math.min(1, room / (width || 1));
    const end = Math.min((collapsed.fontSize ?? 16) / (style.fontSize ?? 24), (room - ASIDE) / (width || 1));
    // A view is scaled from its middle; the title keeps its left edge.
    const left = (size: number) => ((size - 1) * width) / 2;
    return [{ translateX: collapse(left(scale), ASIDE + left(end)) }, { scale: collapse(scale, end) }];
  }, [screen, width, collapsed.fontSize, style.fontSize, collapse]);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width, height: layout.height });
  return { style, transform, height, measure };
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
    CTA,
  }: StrategyHeaderBodyProps) => {
    const { top } = useSafeAreaInsets();
    const height = top + NAVBAR_HEIGHT + TITLE_HEIGHT;
    const collapse = useCollapse(scrollY);
    const {
      style,
      transform,
      height: titleHeight,
      measure,
    } = useTitleMoves({ titleStyle, collapsedTitleStyle, scrollY });
    const moves = useMemo(
      () => ({
        decoration: collapse(1, 0),
        row: collapse(top, top + SCROLLABLE_HEIGHT),
        // It ends on one line with the back button.
        title: collapse(top + NAVBAR_HEIGHT, top + SCROLLABLE_HEIGHT + (NAVBAR_HEIGHT - titleHeight) / 2),
        organisation: {
          opacity: collapse(1, 0),
          transform: [{ translateX: collapse(0, ASIDE) }, { translateY: collapse(0, -4) }],
        },
      }),
      [collapse, top, titleHeight],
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
        <Animated.View style={[styles.layer, styles.title, { transform: [{ translateY: moves.title }] }]}>
          <View style={styles.oneLine}>
            <Animated.View onLayout={measure} style={{ transform }}>
              <InlineText role="heading" numberOfLines={1} style={[style, styles.titleText]}>
                {title}
              </InlineText>
            </Animated.View>
          </View>
          {organisation ? (
            <Animated.View style={moves.organisation}>
              <VelorText.Caption numberOfLines={1}>{`by ${organisation}`}</VelorText.Caption>
            </Animated.View>
          ) : (
            <Spacer.V spacing={5} />
          )}
        </Animated.View>
        <Animated.View style={[styles.layer, styles.row, { transform: [{ translateY: moves.row }] }]}>
          <VelorPadded horizontalOnly useFlex={false}>
            <AppBar.ConnectedBackRow CTA={CTA} />
          </VelorPadded>
        </Animated.View>
      </View>
    );
  },
);

/** Lies over the top of a list and gives way as the list is scrolled. What it holds, such as tabs, stays in sight. */
export const CollapsingHeader = ({ children, ...body }: PropsWithChildren<StrategyHeaderBodyProps>) => {
  const backgroundColor = useColor('surface.background');
  const translateY = useCollapse(body.scrollY)(0, -SCROLLABLE_HEIGHT);
  return (
    <Animated.View style={[styles.layer, styles.header, { backgroundColor, transform: [{ translateY }] }]}>
      <StrategyHeaderBody {...body} />
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  body: { overflow: 'hidden' },
  // Drawn before the list, so that readers and keys come to it first.
  header: { zIndex: 1 },
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  title: {
    height: TITLE_HEIGHT,
    paddingBottom: SPACE_BELOW,
    paddingHorizontal: GUTTER,
    alignItems: 'flex-start',
    pointerEvents: 'none',
  },
  // Longer than any title: what is too wide is drawn smaller, not cut.
  oneLine: { width: 2000, alignItems: 'flex-start' },
  titleText: { letterSpacing: -0.46 },
  row: { height: NAVBAR_HEIGHT, justifyContent: 'center' },
});
