import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { roundChange } from '../../../../core/format/roundChange';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

/** A change, given as a fraction, on a tint of its colour. */
export const PercentChangePill = ({ percent }: { percent?: number | null }) => {
  const change = roundChange(percent);
  const isLoss = change < 0;
  const color = isLoss ? 'states.error' : 'states.success';
  return (
    <View style={[styles.pill, { backgroundColor: useColor(color, isLoss ? 0.15 : 0.1) }]}>
      <VelorText.SubtitleTwo color={color} style={styles.text}>
        {numberFormat.formatAsPercent(change, 2, true)}
      </VelorText.SubtitleTwo>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4 },
  text: { fontSize: 12, fontVariant: ['tabular-nums'] },
});
