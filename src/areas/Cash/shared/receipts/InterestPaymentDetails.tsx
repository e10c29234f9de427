import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { PaymentReceipt } from './PaymentReceipt';

export const InterestPaymentDetail = graphql(`
  query InterestPaymentDetail($interestPaymentId: String!) {
    interestPaymentDetails(interestPaymentId: $interestPaymentId) {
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
  }
`);

const useInterestPaymentDetail = (interestPaymentId: string) =>
  useQuery(InterestPaymentDetail, { variables: { interestPaymentId }, notifyOnNetworkStatusChange: true });

/** Receipt of an interest payment. */
export const InterestPaymentDetails = ({ interestPaymentId }: { interestPaymentId: string }) => {
  const query = useInterestPaymentDetail(interestPaymentId);
  return <PaymentReceipt receipt={query.data?.interestPaymentDetails} query={query} name="InterestPaymentDetails" />;
};
