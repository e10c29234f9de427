import { ApolloLink } from '@apollo/client/link';
import { map } from 'rxjs';

import { graphQLLogger } from '../../reporting/loggers';
import { formatGraphQlErrorForSentryExtra, hasGraphQLErrorCode, RetryableGraphQLError, withoutInput } from '../errors';
import { hasMFAHeaders } from './mfaHeaders';

/** Throws a retryable error when a response contains nothing but internal server errors. */
export const throwForRetryableGraphQLError =
  (context: Readonly<ApolloLink.OperationContext>) =>
  (result: ApolloLink.Result): ApolloLink.Result => {
    if (!result.errors?.length) return result;
    const errors = withoutInput(result.errors);
    const text = JSON.stringify(errors.map(formatGraphQlErrorForSentryExtra));
    if (!hasMFAHeaders(context) && errors.every((error) => hasGraphQLErrorCode(error, 'INTERNAL_SERVER_ERROR'))) {
      graphQLLogger.warn('Retrying error:', text);
      throw new RetryableGraphQLError(errors);
    }
    graphQLLogger.debug('Skipping error retry:', text);
    return { ...result, errors };
  };

export const createCheckLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(map(throwForRetryableGraphQLError(operation.getContext()))),
  );
