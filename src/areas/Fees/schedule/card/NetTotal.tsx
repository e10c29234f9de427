/*
 * Ends an expense breakdown with a divider and a bold total line.
 */
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';

/**
 * The label is fixed in the app, while the value arrives already formatted as text. A null value
 * leaves the right side empty but keeps the line.
 */
export const NetTotal = ({ value }: { value: string | null }) => (
  <>
    <Divider />
    <Spacer.V spacing={3} />
    <View style={styles.line}>
      <VelorText.BodyTwo>
        <VelorBold>Total Strategy Expenses</VelorBold>
      </VelorText.BodyTwo>
      <VelorText.BodyTwo>
        <VelorBold>{value}</VelorBold>
      </VelorText.BodyTwo>
    </View>
  </>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', justifyContent: 'space-between', gap: 30 } });
