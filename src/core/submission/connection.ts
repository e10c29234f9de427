import { graphql } from '../../graphql/generated/typed';
import { promiseTimeout } from '../../utils/promiseTimeout';
import { graphQLClient } from '../graphql/client';
import { inSession, SessionEnded } from '../session';

const TIMEOUT = 5000;

const Connection = graphql(`
  query Connection {
    __typename
  }
`);

/** Throws a network error without a connection. Error responses and slow ones count as a connection. */
export const checkConnection = async () => {
  const response = graphQLClient.query({
    query: Connection,
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false },
  });
  try {
    await promiseTimeout(TIMEOUT, inSession(response));
  } catch (error) {
    if (error instanceof SessionEnded || error instanceof TypeError) throw error;
  }
};
