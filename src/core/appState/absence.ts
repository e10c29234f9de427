import { currentSession, isUnlockPending } from '../session';
import { eventBus } from '../store/eventBus';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';

/** Session in which the app was away, until its data was refreshed. */
let awaySession: number | undefined;

export const recordAbsence = () => {
  awaySession = currentSession();
};

/** Refreshes data once after an absence, but not before the app is unlocked. */
export const refreshAfterAbsence = (): Thunk => (dispatch) => {
  if (awaySession !== currentSession() || isUnlockPending()) return;
  awaySession = undefined;
  void logFailure(dispatch(eventBus.trigger('user/return')));
};
