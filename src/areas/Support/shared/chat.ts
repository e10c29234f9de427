import { CHAT_UNAVAILABLE_MSG } from '../../../core/store/messageToShow';
import type { Thunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';
import { getKustomer } from '../kustomer';

/** A chat that can't be opened says so itself, whoever asked for it. */
const orTell =
  (opening: Thunk<Promise<void>>): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(opening);
    } catch (error) {
      showAlert('Error', CHAT_UNAVAILABLE_MSG);
      throw error;
    }
  };

export const openChatWindow = () => orTell((dispatch) => dispatch(getKustomer().openChatWindow()));
export const openNewChat = () => orTell((dispatch) => dispatch(getKustomer().openNewChat()));
export const closeChat = (): Thunk<Promise<void>> => (dispatch) => dispatch(getKustomer().closeChat());
