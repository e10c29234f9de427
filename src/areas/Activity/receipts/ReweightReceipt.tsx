import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { LoadingSlide } from '../../../design/widgets/loading/LoadingSlide';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import type { ReweightReceiptQuery } from '../../../graphql/generated/operations';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { showAlert } from '../../../platform/alert';
import { ReceiptTitle } from '../shared/receipt/ReceiptTitle';
import { TransferSummaryAppBar } from '../shared/receipt/TransferSummaryAppBar';
import { OrderDetails } from '../shared/timeline/OrderDetails';
import { TransferTimeline } from '../shared/timeline/TransferTimeline';
import { useReweight } from './useReweight';

type CancelProps = { isCancelling: boolean; cancel: () => Promise<void> };

const CancelButton = ({ isCancelling, cancel }: CancelProps) => {
  const ask = () =>
    showAlert('Confirm', 'Are you sure you want to cancel your rebalance?', [
      { text: 'Yes', style: 'destructive', onPress: () => void cancel() },
      { text: 'No', style: 'cancel' },
    ]);
  return (
    <>
      <Spacer.V spacing={6} />
      <Buttons.Destructive text="Cancel" loading={isCancelling} onPress={ask} />
    </>
  );
};

type ContentProps = CancelProps & {
  receipt: NonNullable<ReweightReceiptQuery['reweightReceipt']>;
  systemIntentId: string;
};

const Content = ({ receipt, systemIntentId, ...cancelling }: ContentProps) => (
  <TemplateElements.Body>
    <Spacer.V spacing={2} />
    <ReceiptTitle {...receipt} />
    <Spacer.V spacing={6} />
    <TransferTimeline timelineSteps={receipt.timelineSteps ?? []} currentScreen="ReweightReceipt" />
    <Spacer.V spacing={8} />
    <OrderDetails {...receipt.orderDetails} />
    <Spacer.V spacing={2} />
    <Row.JustifyEnd>
      <VelorText.Caption>{`Id: ${systemIntentId}`}</VelorText.Caption>
    </Row.JustifyEnd>
    {receipt.isCancellable && <CancelButton {...cancelling} />}
    <Spacer.V spacing={8} />
  </TemplateElements.Body>
);

/** Receipt of a rebalance from one strategy into others. */
export const ReweightReceipt = ({ navigation }: ScreenProps<'ReweightReceipt'>) => {
  const accountId = navigation.getParam('accountId') ?? '';
  const systemIntentId = navigation.getParam('systemIntentId') ?? '';
  const { receipt, error, loading, refetch, ...cancelling } = useReweight({ accountId, systemIntentId });
  const goBack = useGoBack();
  const backgroundColor = useColor('surface.background');
  const renderBody = () => {
    if (receipt) return <Content receipt={receipt} systemIntentId={systemIntentId} {...cancelling} />;
    if (loading) return <LoadingSlide backgroundColor={backgroundColor} spinnerColor="velorHighlight" />;
    return (
      <TemplateElements.Body>
        <ErrorBody error={error} refetch={refetch} />
      </TemplateElements.Body>
    );
  };
  return (
    <PageContainer name={receipt ? 'Reweight Receipt' : 'Reweight Receipt Loading'}>
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <TransferSummaryAppBar showBackButton onExit={goBack} />
        </TemplateElements.Header>
        {renderBody()}
      </Templates.Basic>
    </PageContainer>
  );
};
