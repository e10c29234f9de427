import { View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { OrderDetails } from '../../../Activity/shared/timeline/OrderDetails';
import { ReceiptTitle } from '../../../Activity/shared/receipt/ReceiptTitle';
import { TransferTimeline } from '../../../Activity/shared/timeline/TransferTimeline';
import { Waiting, type Waited } from '../../../../design/widgets/error-pages/Waiting';

const PaymentReceipt_TransactionReceipt = graphql(`
  fragment PaymentReceipt_TransactionReceipt on TransactionReceipt {
    header
    subheader
    timelineSteps {
      title
      details
      isCompleted
      isHidden
      isWarning
      highlightText
    }
    orderDetails {
      title
      details {
        label
        value
      }
    }
  }
`);

type PaymentReceiptProps = {
  receipt?: FragmentType<typeof PaymentReceipt_TransactionReceipt> | null;
  query: Waited;
  /** Name of the page in analytics events. */
  name: string;
  /** Skips rows without a title. */
  needsTitle?: boolean;
};

/** Receipt of a payment to the investor, with its calculation. */
export const PaymentReceipt = ({ receipt, query, name, needsTitle = false }: PaymentReceiptProps) => {
  if (!receipt) return <Waiting {...query} />;
  const { header, subheader, timelineSteps, orderDetails } = getFragmentData(
    PaymentReceipt_TransactionReceipt,
    receipt,
  );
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
