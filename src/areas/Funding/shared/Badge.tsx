/*
 * Draws a short text in a small rounded box coloured by the theme. It sets no position or margin
 * of its own, so the parent decides where it sits.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';

/** A small label such as "NEW". */
export const Badge = ({ text }: { text: string }) => (
  <View style={[styles.badge, { backgroundColor: useColor('surface.Z2') }]}>
    <VelorText.Badge centered color="text.primary">
      {text}
    </VelorText.Badge>
  </View>
);

const styles = StyleSheet.create({ badge: { borderRadius: 4, paddingVertical: 2, paddingHorizontal: 6 } });
