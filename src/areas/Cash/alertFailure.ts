import { MISSING_DATA_PROCESSING_ERROR_MSG } from '../../core/store/messageToShow';
import { showAlert } from '../../platform/alert';

/** For what a press asked for and did not get. */
export const alertFailure = () => showAlert('Error', MISSING_DATA_PROCESSING_ERROR_MSG);
