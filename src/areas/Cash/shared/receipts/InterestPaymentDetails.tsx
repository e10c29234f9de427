import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { PaymentReceipt } from './PaymentReceipt';

export const InterestPaymentDetail = graphql(`
  query InterestPaymentDetail($interestPaymentId: String!) {
    interestPaymentDetails(interestPaymentId: $interestPaymentId) {
      ...PaymentReceipt_TransactionReceipt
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
