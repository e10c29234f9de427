import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';

type Fund = { displayName?: string | null; amount?: number | null; nextWithdrawalDate?: string | null };

type IntervalFundTableProps = {
  strategyColumnName?: string | null;
  nextWithdrawalColumnName?: string | null;
  rows?: Fund[] | null;
};

/** Funds that can only be sold on certain dates, with the next date. */
export const IntervalFundTable = ({ strategyColumnName, nextWithdrawalColumnName, rows }: IntervalFundTableProps) => (
  <View>
    <Spacer.V spacing={6} />
    <Row.SpaceBetween style={styles.row}>
      <VelorText.Caption color="text.secondary">{strategyColumnName}</VelorText.Caption>
      <VelorText.Caption color="text.secondary">{nextWithdrawalColumnName}</VelorText.Caption>
    </Row.SpaceBetween>
    <Spacer.V spacing={2} />
    <Divider />
    {rows?.map(({ displayName, amount, nextWithdrawalDate }, index) => (
      <View key={index}>
        <Row.SpaceBetween style={[styles.row, styles.fund]}>
          <View style={styles.name}>
            <VelorText.SubtitleOne>{displayName}</VelorText.SubtitleOne>
            <VelorText.BodyTwo color="text.secondary">
              {typeof amount === 'number' ? numberFormat.formatAsDollars(amount) : ''}
            </VelorText.BodyTwo>
          </View>
          <VelorText.BodyTwo>{nextWithdrawalDate}</VelorText.BodyTwo>
        </Row.SpaceBetween>
        <Divider />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 16 },
  fund: { paddingVertical: 16 },
  name: { flexShrink: 1 },
});
