/*
 * Renders a label and value pair for an unfolded breakdown, in bold when it is the total.
 */
import { StyleSheet, View } from 'react-native';

import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';

type LineItemProps = { label?: string | null; value?: string | null; isTotal?: boolean };

/**
 * A missing label or value leaves its side empty but keeps the line.
 */
export const LineItem = ({ label, value, isTotal = false }: LineItemProps) => (
  <View style={styles.line}>
    <VelorText.BodyTwo style={styles.label}>{isTotal ? <VelorBold>{label}</VelorBold> : label}</VelorText.BodyTwo>
    <VelorText.BodyTwo style={styles.value}>{isTotal ? <VelorBold>{value}</VelorBold> : value}</VelorText.BodyTwo>
  </View>
);

/**
 * The label takes the free width and wraps, while the value keeps its size at the right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 24, paddingBottom: 8 },
  label: { flex: 1 },
  value: { flexShrink: 0, textAlign: 'right' },
});
