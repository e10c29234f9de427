import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useColor } from '../../../../design/foundations/theme/colors';

interface GridProps {
  expanded: boolean;
  gridSize: number;
  gridSquareSize: number;
  width: number;
  /** Window height: the grid reaches the bottom. */
  height: number;
  /** Distance from the top of the frame to the plot of an expanded chart. */
  abovePlot: number;
}

/** Faint grid of squares that fades at the top and the bottom. */
export const SquareGridBackground = memo(
  ({ expanded, gridSize, gridSquareSize, width, height, abovePlot }: GridProps) => {
    const line = useColor('surface.divider', 0.8);
    const solid = useColor('surface.background');
    const clear = useColor('surface.background', 0);
    const fade = expanded ? ([solid, clear] as const) : ([solid, solid, clear] as const);
    const rows = Math.floor(height / (width / gridSize));

    // Aligns one line with the upper edge of the plot.
    const top = abovePlot % gridSquareSize;
    const across = Array.from({ length: rows - 1 }, (_, row) => `M0,${(row + 1) * gridSquareSize + 0.5}H${width}`);
    const down = Array.from(
      { length: gridSize - 1 },
      (_, column) => `M${width - (column + 1) * gridSquareSize - 0.5},0V${height}`,
    );
    return (
      <View style={styles.fill}>
        <Svg width={width} height={height} style={{ position: 'absolute', top, right: 0 }}>
          <Path d={[...across, ...down].join('')} stroke={line} strokeWidth={1} />
        </Svg>
        <LinearGradient colors={fade} style={[styles.fade, { top: 0 }]} />
        <LinearGradient colors={[...fade].reverse() as [string, string]} style={[styles.fade, { bottom: 0 }]} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  fade: { position: 'absolute', left: 0, right: 0, height: '33.333%' },
});
