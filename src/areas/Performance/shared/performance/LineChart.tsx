import { area, curveBasis } from 'd3-shape';
import { memo, useCallback, useId, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Path, type PathProps, Stop } from 'react-native-svg';

import { Line, linePath } from '../../kit/Line';
import { type LinearScale, toPixels, toValue } from '../../kit/linearScale';
import { useScrub } from '../../kit/useScrub';
import type { PerformanceRow } from '../data/performanceRow';

export interface LineChartSeries {
  data: readonly PerformanceRow[];
  /** Tints the area under the line. */
  useGradient: boolean;
  useStep?: boolean;
  style?: Omit<PathProps, 'd'>;
}

interface LineChartProps {
  /** The first series sets both scales. */
  series: readonly LineChartSeries[];
  width: number;
  height: number;
  primaryColor: string;
  allowHovering?: boolean;
  /** Called with the rows under the finger, one per series, whenever they change. */
  onActivate?: (rows: (PerformanceRow | undefined)[]) => void;
  onDeactivate?: () => void;
  scrubbingColor?: string;
  scrubbingPadding?: number;
  disableGradient?: boolean;
}

const margin = 10;
const areaFoot = 190;

const getScales = (rows: readonly PerformanceRow[], width: number, height: number) => {
  const x: LinearScale = { domain: [0, rows.length - 1], range: [1, width] };
  const y: LinearScale | undefined =
    rows.length < 2
      ? undefined
      : {
          domain: [rows[0]?.y0 ?? 0, Math.max(...rows.map((row) => row.y))],
          range: [height - margin, margin],
        };
  return { x, y };
};

const areaPath = (rows: readonly PerformanceRow[], x: LinearScale, y: LinearScale) =>
  area<PerformanceRow>(
    (_, index) => toPixels(x, index),
    areaFoot,
    (row) => toPixels(y, row.y),
  ).curve(curveBasis)([...rows]) ?? '';

type DrawingProps = Pick<LineChartProps, 'series' | 'width' | 'height' | 'primaryColor' | 'disableGradient'>;

const Drawing = memo(({ series, width, height, primaryColor, disableGradient = false }: DrawingProps) => {
  // Gradient ids must be unique: browsers use the first one of that id in the page.
  const gradientId = `fade${useId().replaceAll(/\W/g, '')}`;
  const lines = useMemo(() => {
    const { x, y } = getScales(series[0]?.data ?? [], width, height);
    if (!y) return [];
    return series.map(({ data, useGradient, useStep, style }) => ({
      line: linePath(
        data.map((row) => row.y),
        x,
        y,
        useStep ? 'step' : 'smooth',
      ),
      area: useGradient && !disableGradient ? areaPath(data, x, y) : '',
      style,
    }));
  }, [series, width, height, disableGradient]);
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Defs>
        <LinearGradient id={gradientId} x1="0%" y1="0%" x2="0%" y2="100%">
          <Stop offset="0%" stopColor={primaryColor} stopOpacity={1} />
          <Stop offset={disableGradient ? '0%' : '100%'} stopColor={primaryColor} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {lines.map(({ line, area: tinted, style }, index) => [
        tinted !== '' && <Path key={`area ${index}`} d={tinted} fill={`url(#${gradientId})`} opacity={0.16} />,
        <Line key={`line ${index}`} path={line} stroke={primaryColor} strokeLinecap="round" {...style} />,
      ])}
    </Svg>
  );
});

/** Smooth lines through the rows of one period, over which a finger can move from side to side. */
export const LineChart = ({
  series,
  width,
  height,
  primaryColor,
  allowHovering = true,
  onActivate,
  onDeactivate,
  scrubbingColor = primaryColor,
  scrubbingPadding = 4,
  disableGradient,
}: LineChartProps) => {
  const count = series[0]?.data.length ?? 0;
  const indexAt = useCallback(
    (x: number) => {
      'worklet';
      const nearest = Math.round(toValue({ domain: [0, count - 1], range: [1, width] }, x));
      return Math.min(Math.max(nearest, 0), count - 1);
    },
    [count, width],
  );
  const { gesture, x, isActive } = useScrub({
    indexAt,
    isEnabled: allowHovering,
    onScrub: (index) => onActivate?.(series.map(({ data }) => data[index])),
    onEnd: onDeactivate,
    testID: 'line-chart',
  });
  const scrubLine = useAnimatedStyle(() => ({
    opacity: isActive.value && x.value !== 0 ? 1 : 0,
    transform: [{ translateX: x.value - 0.5 }],
  }));
  return (
    <GestureDetector gesture={gesture}>
      <View style={[styles.chart, { width, height }]}>
        <View style={styles.untouchable}>
          <Drawing {...{ series, width, height, primaryColor, disableGradient }} />
        </View>
        <Animated.View
          style={[
            styles.scrubLine,
            { top: scrubbingPadding, bottom: scrubbingPadding, backgroundColor: scrubbingColor },
            scrubLine,
          ]}
        />
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  // Keep the marker inside the chart when the finger leaves it sideways.
  chart: { overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  scrubLine: { position: 'absolute', left: 0, width: 1, pointerEvents: 'none' },
});
