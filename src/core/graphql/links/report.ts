import { ApolloLink } from '@apollo/client/link';
import { type GraphQLFormattedError, OperationTypeNode } from 'graphql';
import { tap } from 'rxjs';

import { errorReporter } from '../../../platform/errorReporter';
import { graphQLLogger } from '../../reporting/loggers';
import { SessionEnded } from '../../session';
import {
  formatGraphQlErrorForSentryExtra,
  formatNetworkError,
  GraphQLErrorCode,
  hasGraphQLErrorCode,
  joinMessages,
  serviceErrors,
} from '../errors';

const report = (text: string, name: string, details: object) => {
  graphQLLogger.error(text, JSON.stringify(details, null, 2));
  errorReporter.captureMessage(text, { level: 'warning', extra: { [name]: details } });
};

/** Pages can still send queries while a log-out is removing the token. */
const isSignedOut = (operation: ApolloLink.Operation, error: GraphQLFormattedError) =>
  hasGraphQLErrorCode(error, 'UNAUTHENTICATED') && !operation.getContext().headers?.authorization;

/**
 * Refusals such as a wrong password or a mistyped code are normal: the investor sees the message, and nothing is
 * reported. An error without a path means that the service couldn't read the request: that is a bug.
 */
const isRefusal = ({ operationType }: ApolloLink.Operation, error: GraphQLFormattedError) =>
  Object.values(GraphQLErrorCode).some((code) => hasGraphQLErrorCode(error, code)) ||
  (operationType === OperationTypeNode.MUTATION &&
    error.path !== undefined &&
    (!hasGraphQLErrorCode(error, 'INTERNAL_SERVER_ERROR') || Boolean(error.extensions?.['velorErrorCode'])));

const reportGraphQLErrors = (operation: ApolloLink.Operation, errors: readonly GraphQLFormattedError[]) => {
  if (errors.every((error) => isRefusal(operation, error) || isSignedOut(operation, error))) return;
  report(
    `[GraphQL: GraphQL error]: ${joinMessages(errors)}`,
    'graphQLErrors',
    errors.map(formatGraphQlErrorForSentryExtra),
  );
};

const reportFailure = (operation: ApolloLink.Operation, error: Error) => {
  const errors = serviceErrors(error);
  if (errors.length) reportGraphQLErrors(operation, errors);
  else report(`[GraphQL: Network error]: ${error.message}`, 'networkError', formatNetworkError(error));
};

/** Reports errors that remain after the retries. */
export const createReportLink = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap({
        next: ({ errors }) => {
          if (errors?.length) reportGraphQLErrors(operation, errors);
        },
        error: (error) => {
          if (!(error instanceof SessionEnded)) reportFailure(operation, error);
        },
      }),
    ),
  );
