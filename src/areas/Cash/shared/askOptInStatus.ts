import { graphQLClient } from '../../../core/graphql/client';
import { serviceErrors } from '../../../core/graphql/errors';
import { inSession, SessionEnded } from '../../../core/session';
import { CashApyOptInStatusForUserDocument } from '../../../graphql/generated/operations';

/** For an opt-in whose answer was lost: the status itself tells whether the interest is on. In place of that answer. */
export const askOptInStatus = async (error: unknown) => {
  if (error instanceof SessionEnded || serviceErrors(error).length) throw error;
  const { data } = await inSession(
    graphQLClient.query({ query: CashApyOptInStatusForUserDocument, fetchPolicy: 'no-cache' }),
  );
  return { data: { setCashApyOptInStatusForUser: data?.cashApyOptInStatusForUser } };
};
