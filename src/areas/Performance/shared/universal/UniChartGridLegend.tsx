import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import type { LinearScale } from '../../kit/linearScale';
import { type LabelFormat, makeAxisLabels } from './axisLabels';

interface GridLegendProps {
  y: LinearScale;
  square: number;
  count: number;
  format?: LabelFormat;
}

/** How wide an amount like "23.66K" is. */
const amountWidth = 36;

/** The amounts that belong to the lines of the grid, at the right edge of the plot. */
export const UniChartGridLegend = memo(({ y, square, count, format }: GridLegendProps) => {
  const backgroundColor = useColor('surface.background');
  // On the smallest phones the amounts need nearly the whole column: else they cover the end of the line.
  const paddingHorizontal = Math.min(6, (square - amountWidth) / 2);
  return (
    <View style={[styles.column, { width: square }]}>
      {makeAxisLabels(y, square, count, format).map((label, row) => (
        <View key={row} style={[styles.box, { top: row * square - 4, backgroundColor, paddingHorizontal }]}>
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
