import type { Thunk } from '../../../core/store/types';
import { getKustomer } from '../kustomer';

export const openChatWindow = (): Thunk<Promise<void>> => (dispatch) => dispatch(getKustomer().openChatWindow());
export const openNewChat = (): Thunk<Promise<void>> => (dispatch) => dispatch(getKustomer().openNewChat());
export const closeChat = (): Thunk<Promise<void>> => (dispatch) => dispatch(getKustomer().closeChat());
