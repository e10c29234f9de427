import { generalLogger } from './loggers';

export class UnreachableCaseError extends Error {
  constructor(value: never, message = `Reached case that should be unreachable: ${String(value)}`) {
    super(message);
  }
}

/** Reports an error that the caller can live with. */
export const throwErrorSafe = (error: Error) => {
  generalLogger.error('"Safely" reporting error: ', error);
};
