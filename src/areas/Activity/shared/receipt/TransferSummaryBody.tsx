import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { OrderDetails } from '../timeline/OrderDetails';
import { TransferTimeline } from '../timeline/TransferTimeline';
import { type Receipt, RECEIPT_SCREEN } from './receipt';

/** Short id to name the transfer to the support team. */
export const MovementId = ({ movementId }: { movementId: string }) => (
  <Row.JustifyEnd>
    <VelorText.Caption>{`Id: ${movementId.slice(0, 10)}`}</VelorText.Caption>
  </Row.JustifyEnd>
);

export const StepsAndDetails = ({ data }: { data: Receipt }) => (
  <>
    <TransferTimeline timelineSteps={data.timelineSteps ?? []} currentScreen={RECEIPT_SCREEN} />
    <Spacer.V spacing={8} />
    <OrderDetails {...data.orderDetails} />
  </>
);

type TransferSummaryBodyProps = { movementId: string; data: Receipt };

export const TransferSummaryBody = ({ movementId, data }: TransferSummaryBodyProps) => (
  <>
    <StepsAndDetails data={data} />
    <Spacer.V spacing={2} />
    <MovementId movementId={movementId} />
  </>
);
