import { showAlert } from '../../platform/alert';
import { isMFACancelledError } from '../graphql/errors';
import { logErrorOnce } from '../reporting/logErrorOnce';
import { SessionEnded } from '../session';
import { fixedMessage, messageToShow, MISSING_DATA_PROCESSING_ERROR_MSG } from './messageToShow';

/**
 * Shows why a user action failed, with the service's message if there is one. Says nothing after a log-out or when the
 * investor closed the code prompt.
 */
export const showFailure = (error: unknown, title: string, fallback: string, format = messageToShow) => {
  if (error instanceof SessionEnded || isMFACancelledError(error)) return;
  logErrorOnce(error);
  showAlert(title, format(error, fallback));
};

/** Shows a generic message when a user action failed without one from the service. */
export const showError = (error?: unknown) =>
  showFailure(error, 'Error', MISSING_DATA_PROCESSING_ERROR_MSG, fixedMessage);
