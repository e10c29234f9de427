import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

type Question<Data, Variables> = { query: TypedDocumentNode<Data, Variables>; variables: Variables };

/** Refetches a receipt, even if its page was closed or locked meanwhile. Pages that show it update. */
export const fetchFromNetwork = async <Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { query, variables }: Question<Data, Variables>,
) => {
  const answer = await client.query<Data, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'network-only',
    // A response to an earlier request would not include the cancellation.
    context: { queryDeduplication: false },
  });
  return answer.data;
};
