import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { numberFormat } from '../../../core/format/numberFormat';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { AllocationPreviewItem } from '../allocationPreview/AllocationPreviewItem';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import type { FinalDeposit } from './useFinalDeposit';

const TotalRow = ({ total }: { total: number }) => {
  const { sourceType } = useFundingFlowContext().state;
  return (
    <Row.SpaceBetween style={styles.total}>
      <VelorText.SubtitleOne>{`${sourceType === 'external' ? 'Deposit' : 'Investment'} Total`}</VelorText.SubtitleOne>
      <VelorText.SubtitleOne>{numberFormat.formatAsDollars(total)}</VelorText.SubtitleOne>
    </Row.SpaceBetween>
  );
};

type CashReserveFeeSectionProps = { cashReserveFee: number; onInfo: () => void };

const CashReserveFeeSection = ({ cashReserveFee, onInfo }: CashReserveFeeSectionProps) => {
  const { amount = 0 } = useFundingFlowContext().state;
  const trackEvent = useTrackEvent();
  const explain = () => {
    void trackEvent('tapped-to-view-cash-reserve-fees-info-drawer');
    onInfo();
  };
  return (
    <>
      <ListItem.Detail
        field="Investment"
        value={numberFormat.formatAsDollars(amount)}
        minHeight={20}
        paddingVertical={0}
      />
      <Spacer.V spacing={4} />
      <ListItem.DetailWithInfo
        field="Cash Reserve for Velor Fee"
        value={numberFormat.formatAsDollars(cashReserveFee)}
        minHeight={20}
        paddingVertical={0}
        onPressInfo={explain}
      />
      <Spacer.V spacing={4} />
    </>
  );
};

type DepositTotalProps = { deposit: FinalDeposit; onReserveInfo: () => void };

/** Total of a deposit, and its allocation. */
export const DepositTotal = ({ deposit: { total, cashReserveFee }, onReserveInfo }: DepositTotalProps) => (
  <BorderedBox style={styles.box}>
    {cashReserveFee > 0 && <CashReserveFeeSection cashReserveFee={cashReserveFee} onInfo={onReserveInfo} />}
    <TotalRow total={total} />
    <Spacer.V spacing={4} />
    <Divider />
    <Spacer.V spacing={3} />
    <AllocationPreviewItem />
  </BorderedBox>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12 },
  total: { alignItems: 'center' },
});
