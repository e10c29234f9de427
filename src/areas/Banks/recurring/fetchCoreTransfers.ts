import { graphQLClient } from '../../../core/graphql/client';
import { CoreRecurringTransferDocument } from '../../../graphql/generated/operations';

const TIMEOUT = 5000;

/** Loads the current recurring transfers. Throws if the service can't return them. */
export const fetchCoreTransfers = async () => {
  const { data } = await graphQLClient.query({
    query: CoreRecurringTransferDocument,
    fetchPolicy: 'no-cache',
    // A response to an earlier request may lack a change made since.
    context: { timeLimit: TIMEOUT, queryDeduplication: false },
  });
  if (!data?.user?.accounts) throw new Error('The service did not tell the recurring transfers');
  return data;
};
