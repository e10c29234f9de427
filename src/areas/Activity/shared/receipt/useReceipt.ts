import { TransactionHistoryDocument, useTransactionHistoryQuery } from '../../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../../navigation/useRefreshOnReturn';
import { fetchFromNetwork } from './fetchFromNetwork';

export type MovementIds = { accountId: string; movementId: string; systemIntentId?: string };

/** Loads the receipt of one transfer. */
export const useReceipt = (variables: MovementIds) => {
  const { data, loading, refetch, client } = useTransactionHistoryQuery({
    variables,
    // Pending transfers change while the page is closed.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refetch);
  const question = { query: TransactionHistoryDocument, variables };
  return {
    receipt: data?.transactionHistory,
    loading,
    refetch,
    fetchReceipt: async () => (await fetchFromNetwork(client, question))?.transactionHistory,
    /** Hides the cancel button until the receipt is refetched. */
    forbidCancelling: () =>
      client.cache.updateQuery(question, (cached) => {
        const receipt = cached?.transactionHistory;
        return receipt ? { ...cached, transactionHistory: { ...receipt, isCancellable: false } } : undefined;
      }),
  };
};
