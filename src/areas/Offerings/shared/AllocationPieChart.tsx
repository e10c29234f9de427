/*
 * Draws weighted slices as a ring, with optional content in the middle. The data passes through
 * two d3 steps: pie turns the weights into angles, and arc turns each range of angles into the
 * path that the Svg draws. The children lie in a separate view over the centre of the ring.
 */
import { arc, pie, type PieArcDatum } from 'd3-shape';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';

import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';

export interface PieSlice {
  /**
   * Key of the path, so it has to be unique within the data; it does not affect the order.
   */
  x: number;
  /** Weight of the slice, relative to the sum of all weights. */
  y: number;
  label: string;
  fill: string;
  opacity?: number;
}

type AllocationPieChartProps = PropsWithChildren<{
  radius?: number;
  innerRadius?: number;
  /** Gap between two slices, in degrees. */
  padAngle: number;
  cornerRadius?: number;
  data: readonly PieSlice[];
  /** Style of the content inside the ring. */
  style?: StyleProp<ViewStyle>;
  /**
   * Called when a press begins; without it the slices get no press handler.
   */
  onDataPress?: (label: string) => void;
  showBorder?: boolean;
}>;

/** Ring chart. The slices run clockwise from the top. */
export const AllocationPieChart = ({
  radius = 80,
  innerRadius = 75,
  padAngle,
  cornerRadius = 0,
  data,
  children,
  style,
  onDataPress,
  showBorder = true,
}: AllocationPieChartProps) => {
  const borderColor = useColorSetting_DEPRECATED('Funding.AllocationPieChart.borderColor');
  // sort(null) keeps the order of the data, where d3 would put the largest slice first. The gap is
  // converted to radians, so 2 becomes about 0.035.
  const layout = pie<PieSlice>()
    .value(({ y }) => y)
    .sort(null)
    .padAngle((padAngle * Math.PI) / 180);
  const drawSlice = arc<PieArcDatum<PieSlice>>()
    .innerRadius(innerRadius)
    .outerRadius(radius)
    .cornerRadius(cornerRadius);
  // Leave out empty slices: each would still add a gap.
  const slices = layout(data.filter(({ y }) => y > 0));
  // d3 places arcs around the origin, so the group is moved by the radius to the middle of the
  // Svg.
  return (
    <View style={styles.center}>
      <View style={showBorder && [styles.border, { borderColor }]}>
        <Svg width={2 * radius} height={2 * radius}>
          <G x={radius} y={radius}>
            {slices.map((slice) => {
              const { x, label, fill, opacity = 1 } = slice.data;
              return (
                <Path
                  key={x}
                  d={drawSlice(slice) ?? ''}
                  fill={fill}
                  opacity={opacity}
                  {...(onDataPress && { onPressIn: () => onDataPress(label) })}
                />
              );
            })}
          </G>
        </Svg>
      </View>
      <View style={[styles.hole, { width: 2 * innerRadius, height: 2 * innerRadius }, style]}>{children}</View>
    </View>
  );
};

/**
 * The hole has no offsets of its own, so the centring of its parent places it.
 */
const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  border: { borderWidth: 1, padding: 4, borderRadius: 1000 },
  hole: { position: 'absolute', borderRadius: 100, overflow: 'hidden' },
});
