import { useSyncExternalStore } from 'react';

import { createMark } from './mark';

// Which log-in a reply belongs to, whether the app waits to be unlocked, and whether it could start.

let session = 0;

/** The number of the current session: compare it when a reply comes. */
export const currentSession = () => session;

/** Called by each log-in and log-out. */
export const startSession = () => {
  session += 1;
};

/** A reply came after the session that asked for it. No alert and no report shows this. */
export class SessionEnded extends Error {
  override name = 'SessionEnded';

  constructor() {
    super('The session that asked for this has ended');
  }
}

export const checkSession = (asked: number) => {
  if (asked !== session) throw new SessionEnded();
};

/** The result of a call, if the session that it was started in still lasts when it ends. */
export const inSession = async <T>(call: Promise<T>): Promise<T> => {
  const asked = session;
  try {
    return await call;
  } finally {
    checkSession(asked);
  }
};

const unlock = createMark();

export const isUnlockPending = unlock.get;
export const setUnlockPending = unlock.set;
export const followUnlockPending = unlock.follow;

/** At once, or when the investor is back: nothing of theirs may open or go on before. A log-out forgets it. */
export const whenUnlocked = (run: () => void) => {
  if (!unlock.get()) {
    run();
    return;
  }
  const asked = session;
  const stop = unlock.follow(() => {
    stop();
    if (asked === session) run();
  });
};

/** For what is kept but not drawn while the app waits to be unlocked. */
export const useUnlockPending = () => useSyncExternalStore(unlock.follow, unlock.get);

const startFailure = createMark();

/** The service could not be reached when the app started: whoever was signed in still is. */
export const setStartFailed = startFailure.set;
export const useStartFailed = () => useSyncExternalStore(startFailure.follow, startFailure.get);
