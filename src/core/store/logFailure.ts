import { generalLogger } from '../reporting/loggers';
import { SessionEnded } from '../session';

/** For what must not decide whether the thing before it succeeded: ends when that ends, and logs a failure. */
export const logFailure = async (
  load: unknown,
  message = 'A load in the background failed',
  logger = generalLogger,
) => {
  try {
    await load;
  } catch (error) {
    if (!(error instanceof SessionEnded)) logger.error(message, error);
  }
};
