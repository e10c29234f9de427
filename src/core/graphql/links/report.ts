import { ApolloLink } from '@apollo/client/link';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';

import { errorReporter } from '../../../platform/errorReporter';
import { graphQLLogger } from '../../reporting/loggers';
import {
  formatGraphQlErrorForSentryExtra,
  formatNetworkError,
  GraphQLErrorCode,
  hasGraphQLErrorCode,
  isMFARequiredError,
  joinMessages,
  serviceErrors,
} from '../errors';

const report = (text: string, name: string, details: object) => {
  graphQLLogger.error(text, JSON.stringify(details, null, 2));
  errorReporter.captureMessage(text, { level: 'warning', extra: { [name]: details } });
};

/** A code is asked for, or was mistyped: that happens every day. */
const isAboutCode = (error: GraphQLFormattedError) =>
  isMFARequiredError(error) || hasGraphQLErrorCode(error, GraphQLErrorCode.MFA_VERIFICATION_FAILED);

const reportGraphQLErrors = (errors: readonly GraphQLFormattedError[]) => {
  const text = `[GraphQL: GraphQL error]: ${joinMessages(errors)}`;
  if (errors.every(isAboutCode)) graphQLLogger.debug(text);
  else report(text, 'graphQLErrors', errors.map(formatGraphQlErrorForSentryExtra));
};

const reportFailure = (error: Error) => {
  const errors = serviceErrors(error);
  if (errors.length) reportGraphQLErrors(errors);
  else report(`[GraphQL: Network error]: ${error.message}`, 'networkError', formatNetworkError(error));
};

/** Reports what is left after the retries. */
export const createReportLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap({
        next: ({ errors }) => {
          if (errors?.length) reportGraphQLErrors(errors);
        },
        error: reportFailure,
      }),
    ),
  );
