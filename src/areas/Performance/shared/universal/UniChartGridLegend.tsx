import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import type { LinearScale } from '../../kit/linearScale';
import { makeAxisLabels } from './axisLabels';

interface GridLegendProps {
  y: LinearScale;
  gridSquareSize: number;
  count: number;
  customFormat?: string;
}

/** Gap to the edge of the page, and to the end of the line. */
const gap = 4;
/** Column width for "23.66K". */
const COLUMN_WIDTH = 36 + 2 * gap;

/** Labels of the grid lines, at the right edge of the plot. */
export const UniChartGridLegend = memo(({ y, gridSquareSize, count, customFormat }: GridLegendProps) => {
  const backgroundColor = useColor('surface.background');
  const isNarrow = gridSquareSize < COLUMN_WIDTH;
  return (
    <View style={[styles.column, { width: gridSquareSize }]}>
      {makeAxisLabels(y, gridSquareSize, count, customFormat).map((label, row) => (
        <View key={row} style={[styles.box, { top: row * gridSquareSize - 4, backgroundColor }]}>
          <VelorText.Caption numberOfLines={1} style={[styles.label, isNarrow && styles.narrow]}>
            {label}
          </VelorText.Caption>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
  box: { position: 'absolute', right: 0, minWidth: '100%', paddingHorizontal: gap, alignItems: 'flex-end' },
  label: { fontSize: 10, lineHeight: 10, opacity: 0.6, fontVariant: ['tabular-nums'] },
  narrow: { fontSize: 9 },
});
