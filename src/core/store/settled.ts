import { generalLogger } from '../reporting/loggers';
import { SessionEnded } from '../session';

/** For loads that must not decide whether what came before them succeeded: ends when they end, and logs a failure. */
export const settled = async (load: unknown, message = 'A load in the background failed') => {
  try {
    await load;
  } catch (error) {
    if (!(error instanceof SessionEnded)) generalLogger.error(message, error);
  }
};
