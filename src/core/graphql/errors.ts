import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

type GraphQLErrors = readonly GraphQLFormattedError[];

export const GraphQLErrorCode = {
  MFA_REQUIRED: 'MFA_REQUIRED',
  MFA_VERIFICATION_FAILED: 'MFA_VERIFICATION_FAILED',
} as const;

/** Temporary failure of the service. Callers get it only after the retries. */
export class RetryableGraphQLError extends Error {
  override name = 'RetryableGraphQLError';
  readonly originalGraphQLErrors: GraphQLErrors;

  constructor(errors: GraphQLErrors) {
    super(joinMessages(errors));
    this.originalGraphQLErrors = errors;
  }
}

export class MFACancelledError extends Error {
  override name = 'MFACancelledError';

  constructor() {
    super('MFA verification cancelled');
  }
}

export const createMFACancelledError = () => new MFACancelledError();

export const isMFACancelledError = (error: unknown) => error instanceof MFACancelledError;

export const hasGraphQLErrorCode = ({ extensions }: GraphQLFormattedError, code: string) => extensions?.code === code;

export const isMFARequiredError = (error: GraphQLFormattedError) =>
  hasGraphQLErrorCode(error, GraphQLErrorCode.MFA_REQUIRED);

export const joinMessages = (errors: GraphQLErrors) => errors.map(({ message }) => message).join('|');

/** GraphQL errors in the response. */
export const graphQLErrors = (error: unknown): GraphQLErrors => (CombinedGraphQLErrors.is(error) ? error.errors : []);

/** The error when there was no usable response at all. */
export const networkError = (error: unknown): Error | undefined =>
  error instanceof Error && !CombinedGraphQLErrors.is(error) && !isMFACancelledError(error) ? error : undefined;

/**
 * Removes submitted values from error messages: for invalid input the service repeats birthdays, phone and account
 * numbers.
 */
export const withoutInput = (errors: GraphQLErrors): GraphQLErrors =>
  errors.map((error) => ({ ...error, message: error.message.replace(/(got invalid value)[^]*/, '$1') }));

const errorsInBody = (body: string): GraphQLErrors => {
  try {
    const { errors } = JSON.parse(body);
    return Array.isArray(errors) ? withoutInput(errors) : [];
  } catch {
    return [];
  }
};

/** All errors that the service returned, even when the client treats the response as a network error. */
export const serviceErrors = (error: unknown): GraphQLErrors => {
  if (error instanceof RetryableGraphQLError) return error.originalGraphQLErrors;
  return ServerError.is(error) ? errorsInBody(error.bodyText) : graphQLErrors(error);
};

/** The service's messages as one text, empty if there are none. Apollo Client would add "Error message not found." */
export const serviceMessage = (error: unknown) =>
  serviceErrors(error)
    .map(({ message }) => message)
    .filter(Boolean)
    .join('\n');

/** Service error code of the first error: a value of the enum `ErrorType`. */
export const velorErrorCode = (error: unknown) => serviceErrors(error)[0]?.extensions?.velorErrorCode;

/** Loggable part of a GraphQL error: its other fields can contain tokens and account data. */
export const formatGraphQlErrorForSentryExtra = (error: GraphQLFormattedError) => ({
  ...Object.fromEntries(Object.keys(error).map((field) => [field, '****sanitized***'])),
  path: JSON.stringify(error.path),
  message: error.message,
  extensionsCode: error.extensions?.code,
});

/** Loggable part of a network error: the library's object contains the whole response. */
export const formatNetworkError = (error: Error) => ({
  name: error.name,
  message: error.message,
  status: ServerError.is(error) ? error.statusCode : undefined,
});
