import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../../core/format/numberFormat';
import { onVisibleLayout } from '../../../../../core/hooks/useOnLayoutMeasurements';
import { VelorText } from '../../../../../design/foundations/text/Text';
import type { ColorToken } from '../../../../../design/foundations/theme/palettes';
import { VelorCard } from '../../../../../design/widgets/basics/VelorCard';

interface LabelProps {
  setWidth: (width: number) => void;
  leftShift: number;
  values: readonly { value: number; label: string; color: ColorToken }[];
}

export const formatProjected = (value: number) => numberFormat.formatDollarsWithScale(value, 1, true);

/** Label with the projected values of the chosen year. */
export const Label = ({ setWidth, leftShift, values }: LabelProps) => (
  <View style={[styles.label, { left: leftShift }]} onLayout={onVisibleLayout(({ width }) => setWidth(width))}>
    <VelorCard.Container containerStyle={styles.card}>
      {values.map(({ value, label, color }) => (
        <View key={color} style={styles.value}>
          <VelorText.BodyOne color={color}>{formatProjected(value)}</VelorText.BodyOne>
          <VelorText.BodyTwo color={color}>{label}</VelorText.BodyTwo>
        </View>
      ))}
    </VelorCard.Container>
  </View>
);

const styles = StyleSheet.create({
  // Placed in the gap above the chart: further down it would hide the end of the upper line.
  label: { position: 'absolute', top: -68, zIndex: 1 },
  card: { flexDirection: 'row', gap: 12, padding: 12 },
  value: { alignItems: 'center' },
});
