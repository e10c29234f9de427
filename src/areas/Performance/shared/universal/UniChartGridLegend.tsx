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

/** How wide an amount like "23.66K" is. */
const amountWidth = 36;

/** The amounts that belong to the lines of the grid, at the right edge of the plot. */
export const UniChartGridLegend = memo(({ y, gridSquareSize, count, customFormat }: GridLegendProps) => {
  const backgroundColor = useColor('surface.background');
  // On the smallest phones the amounts need nearly the whole column: else they cover the end of the line.
  const paddingHorizontal = Math.min(6, (gridSquareSize - amountWidth) / 2);
  return (
    <View style={[styles.column, { width: gridSquareSize }]}>
      {makeAxisLabels(y, gridSquareSize, count, customFormat).map((label, row) => (
        <View key={row} style={[styles.box, { top: row * gridSquareSize - 4, backgroundColor, paddingHorizontal }]}>
          <VelorText.Caption numberOfLines={1} style={styles.label}>
            {label}
          </VelorText.Caption>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'none' },
  box: { position: 'absolute', right: 0, minWidth: '100%', alignItems: 'flex-end' },
  label: { fontSize: 10, lineHeight: 10, opacity: 0.6, fontVariant: ['tabular-nums'] },
});
