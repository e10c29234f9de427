/*
 * Shows one benefit as a checkmark followed by its label.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

/**
 * The color hook is called inside the markup but on every render, as hooks require. Putting the
 * icon behind a condition would break that.
 */
export const ValuePropositionRow = ({ label }: { label?: string | null }) => (
  <View style={styles.row}>
    <VelorIcon.Checkmark checkmarkOnly width={20} height={20} fill={useColor('icon.primary')} />
    <VelorText.BodyOne>{label}</VelorText.BodyOne>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingTop: 12 } });
