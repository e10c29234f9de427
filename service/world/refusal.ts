import { GraphQLError } from 'graphql';

/** A request that the service turns down. Nothing has changed when it is thrown. */
export class Refusal extends GraphQLError {
  constructor(message: string, code = 'REFUSED', details: Record<string, unknown> = {}) {
    super(message, { extensions: { code, ...details } });
  }
}
