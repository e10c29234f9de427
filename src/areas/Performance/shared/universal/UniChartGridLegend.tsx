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

/** The amounts that belong to the lines of the grid, at the right edge of the plot. */
export const UniChartGridLegend = memo(({ y, square, count, format }: GridLegendProps) => {
  const backgroundColor = useColor('surface.background');
  return (
    <View style={[styles.column, { width: square }]}>
      {makeAxisLabels(y, square, count, format).map((label, row) => (
        <View key={row} style={[styles.box, { top: row * square - 4, backgroundColor }]}>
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
  box: { position: 'absolute', right: 0, minWidth: '100%', paddingHorizontal: 6, alignItems: 'flex-end' },
  label: { fontSize: 10, lineHeight: 10, opacity: 0.6, fontVariant: ['tabular-nums'] },
});
