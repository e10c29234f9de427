import { setUnlockPending } from '../session';
import type { Thunk } from './types';

export const RESET_APP = 'RESET_APP';

let resets = 0;

/** Number of app resets. Slices compare it to drop data that they keep outside the store. */
export const getResetCount = () => resets;

/** Resets every slice except for the navigation. */
export const resetApp = (): Thunk => (dispatch) => {
  resets += 1;
  setUnlockPending(false);
  dispatch({ type: RESET_APP });
};
