import { showAlert } from '../../platform/alert';
import { isMFACancelledError } from '../graphql/errors';
import { logErrorOnce } from '../reporting/logErrorOnce';
import { SessionEnded } from '../session';
import { fixedMessage, MISSING_DATA_PROCESSING_ERROR_MSG } from './messageToShow';

/**
 * Shows a generic message when a user action failed without one from the service. Says nothing after a log-out or when
 * the investor closed the code prompt.
 */
export const showError = (error?: unknown) => {
  if (error instanceof SessionEnded || isMFACancelledError(error)) return;
  logErrorOnce(error);
  showAlert('Error', fixedMessage(error, MISSING_DATA_PROCESSING_ERROR_MSG));
};
