/*
 * Shows a fractional change as a signed percentage, with text and background in the same hue. The
 * value is rounded before the colour is chosen, so that both describe the same number.
 */
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { roundChange } from '../../../core/format/roundChange';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { PERFORMANCE_PILL_WIDTH } from './measures';

/** Performance on a tinted background. */
export const PerformancePill = ({ performance }: { performance: number | null | undefined }) => {
  // A missing performance becomes 0, and so does -0.00001, which therefore gets the gain colours
  // and no minus sign.
  const change = roundChange(performance);
  // Both pairs are computed on each render because hooks must not be called conditionally.
  const gain = [useColor('states.success'), useColor('states.success', 0.1)];
  const loss = [useColor('states.error'), useColor('states.error', 0.1)];
  const [color, backgroundColor] = change < 0 ? loss : gain;
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <VelorText.SubtitleTwo centered numberOfLines={1} overrideColor={color} style={styles.text}>
        {numberFormat.formatAsPercent(change, 2, true)}
      </VelorText.SubtitleTwo>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { minWidth: PERFORMANCE_PILL_WIDTH, height: 34, justifyContent: 'center', marginLeft: 4, borderRadius: 4 },
  text: { fontSize: 12, fontVariant: ['tabular-nums'] },
});
