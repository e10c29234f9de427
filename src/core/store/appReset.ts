import { setUnlockPending } from '../session';
import type { Thunk } from './types';

export const RESET_APP = 'RESET_APP';

let resets = 0;

/** What a slice's instance remembers outside the store counts only within one of these. */
export const appResets = () => resets;

/** Puts every slice but the navigation back to its start. */
export const resetApp = (): Thunk => (dispatch) => {
  resets += 1;
  setUnlockPending(false);
  dispatch({ type: RESET_APP });
};
