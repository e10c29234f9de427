import { currentSession, isUnlockPending } from '../session';
import { eventBus } from '../store/eventBus';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';

/** The session in which somebody was away, until what is known has been asked for again. */
let awayIn: number | undefined;

export const noteAbsence = () => {
  awayIn = currentSession();
};

/** Whoever was away is told what holds now, once, and not before they have shown who they are. */
export const refreshAfterAbsence = (): Thunk => (dispatch) => {
  if (awayIn !== currentSession() || isUnlockPending()) return;
  awayIn = undefined;
  void logFailure(dispatch(eventBus.trigger('user/return')));
};
