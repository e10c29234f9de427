import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

type Question<Data, Variables> = { query: TypedDocumentNode<Data, Variables>; variables: Variables };

/** Also when the page has been closed or locked meanwhile. Who still shows the receipt gets the new one. */
export const fetchAnew = async <Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { query, variables }: Question<Data, Variables>,
) => {
  const answer = await client.query<Data, OperationVariables>({
    query,
    variables,
    fetchPolicy: 'network-only',
    // The answer to an earlier question would not know yet what has been canceled since.
    context: { queryDeduplication: false },
  });
  return answer.data;
};
