/*
 * Draws the series as SVG lines and lays a vertical line, a dot and a tooltip over them while a
 * finger scrubs. The series and sizes give the scales, which turn the finger's x into a row index
 * for onScrub and into a height for the dot. The marker moves through shared values in animated
 * styles, so following the finger needs no React render here. Without data there are no scales:
 * the lines and axis labels are left out and scrubbing is disabled.
 */
import { memo, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Line } from '../../kit/Line';
import { useScrub } from '../../kit/useScrub';
import type { PerformanceRow } from '../data/performanceRow';
import { getPrimarySeries, type UniChartSeries } from '../data/series';
import type { ChartSizes } from './geometry';
import { heightAt, indexAt, makeScales, type Scales, seriesPath } from './scales';
import { UniChartGridLegend } from './UniChartGridLegend';

const ScrubbingLineWidth = 0.5;

interface PlotProps {
  series: readonly UniChartSeries[];
  sizes: ChartSizes;
  accentColor: string;
  /**
   * Undefined removes the tooltip box; null would still draw an empty one.
   */
  tooltipText?: ReactNode;
  onScrub?: (row: PerformanceRow) => void;
  onFinishScrub?: () => void;
  gridLegendFormat?: string;
}

/**
 * The memo compares all props spread into it, including the callbacks and tooltipText that it
 * doesn't draw, so a new identity of one of them redraws the paths. The style is spread after the
 * stroke, so a stroke in it takes precedence over accentColor.
 */
const Lines = memo(({ series, scales, sizes, accentColor }: PlotProps & { scales: Scales }) => (
  <Svg
    width={sizes.finalChartWidth}
    height={sizes.plotHeight}
    viewBox={`0 0 ${sizes.finalChartWidth} ${sizes.plotHeight}`}
  >
    {series.map((line) => (
      <Line key={line.type} path={seriesPath(line, scales)} stroke={accentColor} {...line.style} />
    ))}
  </Svg>
));

/** Lines of the chart and the marker that follows the finger. Scrubbing doesn't re-render them. */
export const UniChartPlot = memo((props: PlotProps) => {
  const { series, sizes, accentColor, tooltipText, onScrub, onFinishScrub, gridLegendFormat } = props;
  const { finalChartWidth, tooltipWidth, tooltipHeight, plotHeight, gridSquareSize } = sizes;
  // Both dependencies are compared by identity: the parent has to keep the same series and sizes
  // objects for the scales, and with them the drawn lines, to be reused.
  const scales = useMemo(() => makeScales(series, sizes), [series, sizes]);
  const points = getPrimarySeries(series)?.data;
  // Only the y numbers, so that the heightAt worklet captures a plain array instead of whole rows.
  const values = useMemo(() => points?.map(({ y }) => y) ?? [], [points]);
  const lineColor = useColor('text.primary');
  const background = useColor('surface.background');

  // Over the axis labels at the right, the last point stays selected.
  const furthest = sizes.labelColumn ? finalChartWidth - gridSquareSize : Infinity;
  // For an expanded chart 390 points wide, a grid square is 49, so furthest is 341. The x scale
  // ends at 390 - 49 - 1 = 340, and indexAt limits anything beyond that to the last point.
  const {
    gesture,
    x: scrubbingXPosition,
    y: scrubbingYPosition,
    isActive,
  } = useScrub({
    testID: 'uni-chart',
    isEnabled: values.length > 0,
    indexAt: (x) => {
      'worklet';
      return scales && indexAt(Math.min(x, furthest), scales.x);
    },
    // The height comes from the line at this x, not from the finger's own y, so the dot stays on
    // the line between two points too.
    heightAt: (x) => {
      'worklet';
      return scales ? heightAt(Math.min(x, furthest), values, scales) : 0;
    },
    onScrub: (index) => {
      const point = points?.[index];
      if (point) onScrub?.(point);
    },
    onEnd: onFinishScrub,
  });

  // Read the shared values in each style itself: a style doesn't update for values read only in a helper.
  const opacityOf = (isScrubbed: boolean, scrubbedAt: number) => {
    'worklet';
    // With axis labels, x can't exceed furthest, so the marker hides only left of the plot.
    // Without them furthest is Infinity, and it also hides past the right edge.
    const x = Math.min(scrubbedAt, furthest);
    return isScrubbed && x >= 0 && x <= finalChartWidth ? 1 : 0;
  };
  const lineStyle = useAnimatedStyle(() => ({
    opacity: opacityOf(isActive.value, scrubbingXPosition.value),
    transform: [{ translateX: Math.min(scrubbingXPosition.value, furthest) - 1 }],
  }));
  // The dot is 10 points in size and sits at the top left corner, so moving it up by 5 puts its
  // centre on the line's height.
  const dotStyle = useAnimatedStyle(() => ({
    opacity: opacityOf(isActive.value, scrubbingXPosition.value),
    transform: [
      { translateX: Math.min(scrubbingXPosition.value, furthest) - 5.5 },
      { translateY: scrubbingYPosition.value - 5 },
    ],
  }));
  const tooltipStyle = useAnimatedStyle(() => {
    // Centres the tooltip on the marker, then keeps it inside the chart. With a width of 388 and a
    // tooltip of 90, x = 10 gives -35, which becomes 0, and x = 380 gives 335, which becomes 298.
    const left = Math.min(scrubbingXPosition.value, furthest) - tooltipWidth / 2;
    return {
      opacity: opacityOf(isActive.value, scrubbingXPosition.value),
      transform: [{ translateX: Math.max(0, Math.min(left, finalChartWidth - tooltipWidth)) }],
    };
  });

  // The top padding reserves room for the tooltip, so heights inside the overlay count from the
  // top of the plot. The overlay and the tooltip ignore touches, which leaves them to the outer
  // view that has the gesture.
  return (
    <GestureDetector gesture={gesture}>
      <View style={{ width: finalChartWidth, paddingTop: tooltipHeight }}>
        <View style={[styles.overlay, { height: plotHeight }]}>
          {scales && <Lines {...props} scales={scales} />}
          {scales && sizes.labelColumn > 0 && (
            <UniChartGridLegend
              y={scales.y}
              gridSquareSize={gridSquareSize}
              count={sizes.gridRows}
              customFormat={gridLegendFormat}
            />
          )}
          <Animated.View style={[styles.line, { backgroundColor: lineColor }, lineStyle]} />
          <Animated.View
            style={[styles.dot, { backgroundColor: accentColor, borderColor: background }, dotStyle]}
            testID="scrub-dot"
          />
        </View>
        {tooltipText !== undefined && (
          <Animated.View
            style={[
              styles.tooltip,
              { width: tooltipWidth, height: tooltipHeight, backgroundColor: lineColor },
              tooltipStyle,
            ]}
          >
            <VelorText.Caption color="surface.background" numberOfLines={1} style={{ lineHeight: tooltipHeight }}>
              {tooltipText}
            </VelorText.Caption>
          </Animated.View>
        )}
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'none' },
  line: { position: 'absolute', top: 0, bottom: 0, left: 0, width: ScrubbingLineWidth },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.2)',
  },
  tooltip: { position: 'absolute', top: 0, left: 0, borderRadius: 4, alignItems: 'center', pointerEvents: 'none' },
});
