import { showAlert } from '../../platform/alert';
import { isMFACancelledError } from '../graphql/errors';
import { noteFailure } from '../reporting/noteFailure';
import { SessionEnded } from '../session';
import { fixedMessage, MISSING_DATA_PROCESSING_ERROR_MSG } from './messageToShow';

/**
 * For what a press asked for and did not get, where the service has no words for it. Nothing is told to who has logged
 * out since, or closed the question for a code.
 */
export const tellFailure = (error?: unknown) => {
  if (error instanceof SessionEnded || isMFACancelledError(error)) return;
  noteFailure(error);
  showAlert('Error', fixedMessage(error, MISSING_DATA_PROCESSING_ERROR_MSG));
};
