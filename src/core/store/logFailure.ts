import { generalLogger } from '../reporting/loggers';
import { SessionEnded } from '../session';

/** Awaits a side task and logs its failure instead of throwing, so that it can't fail the main task. */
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
