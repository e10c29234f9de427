/*
 * Thunks through which the app opens and closes the support chat. Each gets the client only when
 * it is dispatched, so importing this module doesn't initialize the chat. Opening is wrapped in an
 * alert, closing isn't.
 */
import { CHAT_UNAVAILABLE_MSG } from '../../../core/store/messageToShow';
import type { Thunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';
import { getKustomer } from '../kustomer';

/** Shows an alert if the chat can't be opened, then rethrows the error. */
const withErrorAlert =
  (opening: Thunk<Promise<void>>): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(opening);
    } catch (error) {
      showAlert('Error', CHAT_UNAVAILABLE_MSG);
      // Without this, callers would take a failed opening for a success.
      throw error;
    }
  };

export const openChatWindow = () => withErrorAlert((dispatch) => dispatch(getKustomer().openChatWindow()));
export const openNewChat = () => withErrorAlert((dispatch) => dispatch(getKustomer().openNewChat()));
export const closeChat = (): Thunk<Promise<void>> => (dispatch) => dispatch(getKustomer().closeChat());
