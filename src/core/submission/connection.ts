import { graphql } from '../../graphql/generated/typed';
import { graphQLClient } from '../graphql/client';
import { promiseTimeout } from '../promiseTimeout';
import { inSession, SessionEnded } from '../session';

const PATIENCE = 5000;

const Connection = graphql(`
  query Connection {
    __typename
  }
`);

/** Fails without a connection: then nothing is sent, and no order stays open. Any answer of the service will do, or a late one. */
export const checkConnection = async () => {
  const asked = graphQLClient.query({
    query: Connection,
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false },
  });
  try {
    await promiseTimeout(PATIENCE, inSession(asked));
  } catch (error) {
    if (error instanceof SessionEnded || error instanceof TypeError) throw error;
  }
};
