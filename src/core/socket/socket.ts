import type { Dispatch } from '../store/types';

// Nothing is connected yet.
export const getSocket = async (_dispatch: Dispatch) => {};
export const clearSocket = () => {};
