import { showAlert } from '../../platform/alert';
import { isMFACancelledError } from '../graphql/errors';
import { SessionEnded } from '../session';
import { MISSING_DATA_PROCESSING_ERROR_MSG, OutcomeUnknown } from './messageToShow';

/**
 * For what a press asked for and did not get, where the service has no words for it. Nothing is told to who has logged
 * out since, or closed the question for a code.
 */
export const tellFailure = (error?: unknown) => {
  if (error instanceof SessionEnded || isMFACancelledError(error)) return;
  showAlert('Error', error instanceof OutcomeUnknown ? error.message : MISSING_DATA_PROCESSING_ERROR_MSG);
};
