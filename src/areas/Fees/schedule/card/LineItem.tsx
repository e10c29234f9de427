/*
 * Lays out an expense with its label on the left and its value on the right, plus an optional
 * footnote mark that is nested in the label text and so wraps with it.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';

type LineItemProps = { label: string | null; value: string | null; disclaimerCharacter?: string };

/** One expense. */
export const LineItem = ({ label, value, disclaimerCharacter }: LineItemProps) => (
  <View style={styles.line}>
    <View style={styles.label}>
      <VelorText.BodyTwo>
        {label}
        {Boolean(disclaimerCharacter) && <VelorText.Caption>{` ${disclaimerCharacter}`}</VelorText.Caption>}
      </VelorText.BodyTwo>
    </View>
    <VelorText.BodyTwo style={styles.value}>{value}</VelorText.BodyTwo>
  </View>
);

/**
 * Only the label may shrink: a long one wraps while the value keeps its full width.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 30, paddingBottom: 12 },
  label: { flexShrink: 1 },
  value: { flexShrink: 0 },
});
