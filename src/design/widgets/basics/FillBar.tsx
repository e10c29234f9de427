import { StyleSheet, View } from 'react-native';

import { useColor } from '../../foundations/theme/colors';

/** Shows a part of a whole as a bar. Empty if the whole is 0. */
export const FillBar = ({ part, whole }: { part: number; whole: number }) => {
  const fraction = whole > 0 ? Math.min(Math.max(part / whole, 0), 1) : 0;
  return (
    <View style={[styles.track, { backgroundColor: useColor('surface.divider') }]}>
      <View
        testID="contributed"
        style={[styles.fill, { width: `${fraction * 100}%`, backgroundColor: useColor('text.primary') }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 4, overflow: 'hidden' },
  fill: { height: 8 },
});
