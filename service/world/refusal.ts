import { GraphQLError } from 'graphql';

/** Error for a request that the service rejects. Throw it before changing anything. */
export class Refusal extends GraphQLError {
  constructor(message: string, code = 'REFUSED', details: Record<string, unknown> = {}) {
    super(message, { extensions: { code, ...details } });
  }
}
