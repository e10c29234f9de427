import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { PaymentReceipt } from './PaymentReceipt';

export const DistributionPaymentDetail = graphql(`
  query DistributionPaymentDetail($dividendPaymentId: String!) {
    distributionPaymentDetails(dividendPaymentId: $dividendPaymentId) {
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

const useDistributionPaymentDetail = (dividendPaymentId: string) =>
  useQuery(DistributionPaymentDetail, { variables: { dividendPaymentId }, notifyOnNetworkStatusChange: true });

/** Receipt of a dividend that a fund paid. */
export const DistributionDividendPaymentDetails = ({ dividendPaymentId }: { dividendPaymentId: string }) => {
  const query = useDistributionPaymentDetail(dividendPaymentId);
  return (
    <PaymentReceipt
      receipt={query.data?.distributionPaymentDetails}
      query={query}
      name="DistributionPaymentDetails"
      needsTitle
    />
  );
};
