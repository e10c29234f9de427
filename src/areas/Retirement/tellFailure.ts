import { MISSING_DATA_PROCESSING_ERROR_MSG } from '../../core/store/messageToShow';
import { showAlert } from '../../platform/alert';

/** For what failed without a word of the service. The page stays, and the press can be repeated. */
export const tellFailure = () => showAlert('Error', MISSING_DATA_PROCESSING_ERROR_MSG);
