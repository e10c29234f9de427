import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { FloatingFooter } from '../../../../design/widgets/page/FloatingFooter';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { VelorScroll } from '../../../../design/widgets/simple-page/VelorScroll';
import { CryptoHeaderBackground } from '../../shared/CryptoHeaderBackground';
import { type Order, useWithdrawalReceipt } from './useWithdrawalReceipt';
import { WithdrawalOrderDetail } from './WithdrawalOrderDetail';

type ReceiptData = ReturnType<typeof useWithdrawalReceipt>;

const WithdrawalPendingDrawer = ({ show, onDismiss }: { show: boolean; onDismiss: () => void }) => (
  <Drawer.Short show={show} onDismiss={onDismiss} label="Why are my trades pending?">
    <VelorText.SubtitleOne>Why are my trades pending?</VelorText.SubtitleOne>
    <Spacer.V spacing={3} />
    <VelorText.BodyOne color="text.secondary">
      Although cryptocurrencies can generally be traded around the clock, market makers sometimes briefly pause trading
      in order to perform routine maintenance.
    </VelorText.BodyOne>
    <Spacer.V spacing={4} />
    <VelorText.BodyOne color="text.secondary">
      We’ll automatically execute your pending trades at the best price — and notify you — as soon as we can.
    </VelorText.BodyOne>
  </Drawer.Short>
);

type HeaderProps = Pick<ReceiptData, 'executionStatus' | 'title' | 'detail'> & { onBack: () => void };

const WithdrawalReceiptHeader = ({ executionStatus, title, detail, onBack }: HeaderProps) => (
  <>
    <CryptoHeaderBackground iterationCount={executionStatus === 'filling' ? 'infinite' : 1} onBack={onBack} />
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={6} />
      <VelorText.Heading3 centered role="heading">
        {title}
      </VelorText.Heading3>
      <Spacer.V spacing={1} />
      <VelorText.SubtitleTwo centered color="text.secondary">
        {detail}
      </VelorText.SubtitleTwo>
      <Spacer.V spacing={7} />
    </VelorPadded>
  </>
);

const Orders = ({ orders }: { orders: readonly Order[] }) =>
  orders.map((order, idx) => <WithdrawalOrderDetail key={`${order.symbol} ${idx}`} {...order} idx={idx} />);

const groupedStatuses = new Set(['completed', 'executing', 'delayed']);

export const WithdrawalReceiptBody = ({
  showPendingDrawer,
  setShowPendingDrawer,
  orderDetails,
  onBack,
  ...header
}: ReceiptData & { onBack: () => void }) => {
  const withStatus = (status: string) => orderDetails.filter((order) => order.status === status);
  const delayed = withStatus('delayed');
  return (
    <View>
      <WithdrawalPendingDrawer show={showPendingDrawer} onDismiss={() => setShowPendingDrawer(false)} />
      <WithdrawalReceiptHeader {...header} onBack={onBack} />
      <VelorPadded horizontalOnly useFlex={false}>
        <Orders orders={withStatus('completed')} />
        <Orders orders={withStatus('executing')} />
        <Orders orders={orderDetails.filter(({ status }) => !groupedStatuses.has(status))} />
        {delayed.length > 0 && (
          <>
            <Spacer.V spacing={4} />
            <Row style={styles.pending}>
              <VelorText.Overline>PENDING</VelorText.Overline>
              <PressableOpacityV2
                aria-label="Why are my trades pending?"
                hitSlop={50}
                onPress={() => setShowPendingDrawer(true)}
              >
                <VelorIcon.InformationCircle width={20} height={20} colorSetting="text.primary" />
              </PressableOpacityV2>
            </Row>
            <Spacer.V spacing={2} />
            <Orders orders={delayed} />
          </>
        )}
        <Spacer.V spacing={20} />
      </VelorPadded>
    </View>
  );
};

/** Sales that make up a withdrawal from crypto. */
export const WithdrawalReceipt = () => {
  const receipt = useWithdrawalReceipt();
  return (
    <PageContainer name="WithdrawalReceipt">
      <VelorBackground useSafeAreaView={false}>
        <View style={styles.fill}>
          <VelorScroll>
            <WithdrawalReceiptBody {...receipt} onBack={receipt.goToSuccess} />
          </VelorScroll>
        </View>
        <FloatingFooter showDivider={false}>
          <VDLButton variant="primary" text="Next" onPress={receipt.goToSuccess} />
        </FloatingFooter>
      </VelorBackground>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, pending: { alignItems: 'center', gap: 8 } });
