/*
 * Draws a small coloured pill with an arrow and the change as a whole percentage.
 */
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

/** Performance since January. Renders nothing without a figure. */
export const YTDPerformancePill = ({ ytdPerformance }: { ytdPerformance?: number | null }) => {
  // Zero counts as down. The fallback only serves the colour hook, which has to run before the
  // early return.
  const isUp = (ytdPerformance ?? 0) > 0;
  const color = isUp ? 'states.success' : 'states.error';
  const backgroundColor = useColor(color, 0.1);
  if (ytdPerformance == null) return null;
  // The arrow carries the sign, taken from the unrounded figure: 0.004 gives an up arrow with 0%.
  const change = numberFormat.formatAsPercent(Math.abs(ytdPerformance), 0, false);
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <VelorText.Caption color={color} style={styles.figure}>
        {`${isUp ? '↑' : '↓'} ${change} YTD`}
      </VelorText.Caption>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: { height: 26, paddingHorizontal: 10, borderRadius: 13, justifyContent: 'center' },
  figure: { fontWeight: '600', fontVariant: ['tabular-nums'] },
});
