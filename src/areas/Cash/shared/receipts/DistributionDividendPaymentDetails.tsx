import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { PaymentReceipt } from './PaymentReceipt';

export const DistributionPaymentDetail = graphql(`
  query DistributionPaymentDetail($dividendPaymentId: String!) {
    distributionPaymentDetails(dividendPaymentId: $dividendPaymentId) {
      ...PaymentReceipt_TransactionReceipt
    }
  }
`);

const useDistributionPaymentDetail = (dividendPaymentId: string) =>
  useQuery(DistributionPaymentDetail, { variables: { dividendPaymentId }, notifyOnNetworkStatusChange: true });

/** The receipt of what a fund paid. */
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
