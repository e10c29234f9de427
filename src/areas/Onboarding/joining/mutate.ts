import type { ApolloClient, OperationVariables } from '@apollo/client';

import { graphQLClient } from '../../../core/graphql/client';
import { promiseTimeout } from '../../../core/promiseTimeout';

/** After that a request counts as broken off: by itself it would be waited for without end. */
const LONGEST_WAIT = 60_000;

export const mutate = <Data, Variables extends OperationVariables>(
  options: ApolloClient.MutateOptions<Data, Variables>,
) => promiseTimeout(LONGEST_WAIT, graphQLClient.mutate(options));
