import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

type GraphQLErrors = readonly GraphQLFormattedError[];

export const GraphQLErrorCode = {
  MFA_REQUIRED: 'MFA_REQUIRED',
  MFA_VERIFICATION_FAILED: 'MFA_VERIFICATION_FAILED',
} as const;

/** The service failed in a way that may pass: a query is tried again before its caller gets this. */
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

/** The errors that the service put into its answer. */
export const graphQLErrors = (error: unknown): GraphQLErrors => (CombinedGraphQLErrors.is(error) ? error.errors : []);

/** The failure to get a usable answer at all. */
export const networkError = (error: unknown): Error | undefined =>
  error instanceof Error && !CombinedGraphQLErrors.is(error) && !isMFACancelledError(error) ? error : undefined;

/** The service's message about an invalid input repeats all of it: birthdays, telephones, account numbers. */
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

/** All that the service said about a failure, also where the answer as a whole counts as a network error. */
export const serviceErrors = (error: unknown): GraphQLErrors => {
  if (error instanceof RetryableGraphQLError) return error.originalGraphQLErrors;
  return ServerError.is(error) ? errorsInBody(error.bodyText) : graphQLErrors(error);
};

/** The service's own code of the first error: a value of the enum `ErrorType`. */
export const velorErrorCode = (error: unknown) => serviceErrors(error)[0]?.extensions?.velorErrorCode;

/** What may be logged of an error: its other fields can carry tokens and account data. */
export const formatGraphQlErrorForSentryExtra = (error: GraphQLFormattedError) => ({
  ...Object.fromEntries(Object.keys(error).map((field) => [field, '****sanitized***'])),
  path: JSON.stringify(error.path),
  message: error.message,
  extensionsCode: error.extensions?.code,
});

/** What may be logged of a network error: the library's own holds the whole answer. */
export const formatNetworkError = (error: Error) => ({
  name: error.name,
  message: error.message,
  status: ServerError.is(error) ? error.statusCode : undefined,
});
