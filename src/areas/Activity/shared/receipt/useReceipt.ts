import { TransactionHistoryDocument, useTransactionHistoryQuery } from '../../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../../navigation/useRefreshOnReturn';
import { fetchAnew } from './fetchAnew';

export type MovementIds = { accountId: string; movementId: string; systemIntentId?: string };

/** What the service tells of one movement. */
export const useReceipt = (variables: MovementIds) => {
  const { data, loading, refetch, client } = useTransactionHistoryQuery({
    variables,
    // What is on its way changes while nobody looks.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refetch);
  const question = { query: TransactionHistoryDocument, variables };
  return {
    receipt: data?.transactionHistory,
    loading,
    refetch,
    fetchReceipt: async () => (await fetchAnew(client, question))?.transactionHistory,
    /** Until a new answer says otherwise. */
    forbidCancelling: () =>
      client.cache.updateQuery(question, (known) => {
        const receipt = known?.transactionHistory;
        return receipt ? { ...known, transactionHistory: { ...receipt, isCancellable: false } } : undefined;
      }),
  };
};
