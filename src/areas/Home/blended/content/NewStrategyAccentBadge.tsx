/*
 * Draws the word NEW in a small rounded pill. The background is read from the theme by a hook
 * during render, so it is merged inline with the static pill style.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

export const NewStrategyAccentBadge = () => (
  <View style={[styles.pill, { backgroundColor: useColor('states.featured') }]}>
    <VelorText.Caption color="text.onPrimary" style={styles.text}>
      NEW
    </VelorText.Caption>
  </View>
);

const styles = StyleSheet.create({
  pill: { marginLeft: 8, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12 },
  text: { fontWeight: 'bold' },
});
