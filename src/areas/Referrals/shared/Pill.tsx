import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { PILL_FILL } from './pill.data';

/** Label for a promotion. Looks the same in light and dark mode. */
export const Pill = ({ text }: { text: string }) => (
  <View style={styles.pill}>
    <VelorText.SubtitleTwo overrideColor={useColor('button.accent', undefined, 'light')}>{text}</VelorText.SubtitleTwo>
  </View>
);

const styles = StyleSheet.create({
  pill: { backgroundColor: PILL_FILL, borderRadius: 100, paddingHorizontal: 12, paddingVertical: 4 },
});
