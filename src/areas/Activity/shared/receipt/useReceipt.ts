import { TransactionHistoryDocument, useTransactionHistoryQuery } from '../../../../graphql/generated/operations';

export type MovementIds = { accountId: string; movementId: string; systemIntentId?: string };

/** What the service tells of one movement. */
export const useReceipt = (variables: MovementIds) => {
  const { data, loading, refetch, client } = useTransactionHistoryQuery({
    variables,
    // What is on its way changes while nobody looks.
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const query = { query: TransactionHistoryDocument, variables };
  return {
    receipt: data?.transactionHistory,
    loading,
    refetch,
    /** Also when the page has been closed or locked meanwhile. */
    fetchAnew: async () => {
      // The answer to an earlier question would not know yet what has been canceled since.
      const context = { queryDeduplication: false };
      const answer = await client.query({ ...query, fetchPolicy: 'network-only', context });
      return answer.data?.transactionHistory;
    },
    /** Until a new answer says otherwise. */
    forbidCancelling: () => {
      client.cache.updateQuery(query, (known) =>
        known?.transactionHistory
          ? { ...known, transactionHistory: { ...known.transactionHistory, isCancellable: false } }
          : undefined,
      );
    },
  };
};
