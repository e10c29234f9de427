import { View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Waiting, type Waited } from '../../../../design/widgets/error-pages/Waiting';
import type { InterestPaymentDetailQuery } from '../../../../graphql/generated/typed/graphql';
import { ReceiptTitle } from '../../../Activity/shared/receipt/ReceiptTitle';
import { OrderDetails } from '../../../Activity/shared/timeline/OrderDetails';
import { TransferTimeline } from '../../../Activity/shared/timeline/TransferTimeline';

type PaymentReceiptProps = {
  receipt?: InterestPaymentDetailQuery['interestPaymentDetails'];
  query: Waited;
  /** Name of the page in analytics events. */
  name: string;
  /** Skips rows without a title. */
  needsTitle?: boolean;
};

/** Receipt of a payment to the investor, with its calculation. */
export const PaymentReceipt = ({ receipt, query, name, needsTitle = false }: PaymentReceiptProps) => {
  if (!receipt) return <Waiting {...query} />;
  const { header, subheader, timelineSteps, orderDetails } = receipt;
  const title = orderDetails?.title ?? '';
  return (
    <View>
      <ReceiptTitle header={header} subheader={subheader} />
      <Spacer.V spacing={6} />
      <TransferTimeline timelineSteps={timelineSteps ?? []} currentScreen={name} />
      <Spacer.V spacing={8} />
      {(title || !needsTitle) && <OrderDetails title={title} details={orderDetails?.details} />}
      <Spacer.V spacing={1} />
    </View>
  );
};
