import { GraphQLError } from 'graphql';

/** Error for a request that the service rejects. Throw it before changing anything. */
export class Refusal extends GraphQLError {
  constructor(message: string, code = 'REFUSED', details: Record<string, unknown> = {}) {
    super(message, { extensions: { code, ...details } });
  }
}

/** The app offers a log-out, because the investor seems to have an account under another log-in. */
export class DuplicateAccount extends Refusal {
  constructor(message: string) {
    super(message, 'INTERNAL_SERVER_ERROR', { velorErrorCode: 'DuplicateAccount' });
  }
}
