import { StyleSheet } from 'react-native';

import { formatAmount } from '../../../core/format/typedAmount';
import { VelorText } from '../../../design/foundations/text/Text';

/** Read-only amount, in the style of the large amount field. */
export const AllocationMoneyDisplay = ({ amount }: { amount: number }) => (
  <VelorText.Heading3
    role="none"
    numberOfLines={1}
    velorColor_DEPRECATED_PREFER_color="black900-white"
    style={styles.amount}
  >
    {formatAmount(amount)}
  </VelorText.Heading3>
);

const styles = StyleSheet.create({ amount: { height: 44, lineHeight: 44, textAlign: 'right' } });
