import { useSyncExternalStore } from 'react';

// Which log-in a reply belongs to, and whether the app waits to be unlocked.

let session = 0;
let unlockPending = false;
const listeners = new Set<() => void>();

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

export const isUnlockPending = () => unlockPending;

export const setUnlockPending = (pending: boolean) => {
  if (pending === unlockPending) return;
  unlockPending = pending;
  for (const listener of listeners) listener();
};

export const onUnlockPendingChange = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** For what is kept but not drawn while the app waits to be unlocked. */
export const useUnlockPending = () => useSyncExternalStore(onUnlockPendingChange, isUnlockPending);
