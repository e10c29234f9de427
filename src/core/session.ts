import { createObservable, useObservable } from '../utils/observable';

// Current session, pending unlock, and whether start-up failed.

const session = createObservable(0);

/** Number of the current session. Compare it when a response arrives. */
export const currentSession = session.get;
export const subscribeToSession = session.subscribe;

/** Called by each log-in and log-out. */
export const startSession = () => session.set(session.get() + 1);

/** A response arrived after its session ended. Never shown or reported. */
export class SessionEnded extends Error {
  override name = 'SessionEnded';

  constructor() {
    super('The session of this request has ended');
  }
}

/** Throws if another session has started since the request. */
export const checkSession = (requestSession: number) => {
  if (requestSession !== session.get()) throw new SessionEnded();
};

let identity: Promise<unknown> | undefined;

/**
 * Lets requests for an investor's data start while the sign-in is still being checked. Their responses wait for the
 * check, and reject if nobody is signed in or the session ends.
 */
export const holdUntilIdentified = (signInCheck: Promise<unknown>) => {
  let stop = () => {};
  const ended = new Promise<false>((resolve) => {
    stop = session.subscribe(() => {
      // The next session must not wait for this one.
      identity = undefined;
      resolve(false);
    });
  });
  const check = Promise.race([signInCheck.then(Boolean, () => false), ended]).then((isKnown) => {
    stop();
    if (identity === check) identity = undefined;
    if (!isKnown) throw new SessionEnded();
  });
  check.catch(() => {});
  identity = check;
};

/** Pending sign-in check, which responses to new requests must wait for. */
export const whenIdentified = () => identity;

/** Result of a call. Rejects with `SessionEnded` if the session has changed by then. */
export const inSession = async <T>(call: Promise<T>): Promise<T> => {
  const requestSession = session.get();
  const identified = identity;
  try {
    return await call;
  } finally {
    await identified;
    checkSession(requestSession);
  }
};

const unlock = createObservable(false);

export const isUnlockPending = unlock.get;
export const setUnlockPending = unlock.set;
export const subscribeToUnlock = unlock.subscribe;

/** Runs now, or after the unlock if one is pending. A log-out cancels it. */
export const whenUnlocked = (run: () => void) => {
  if (!unlock.get()) {
    run();
    return;
  }
  const sessionBefore = session.get();
  const stop = unlock.subscribe(() => {
    stop();
    if (sessionBefore === session.get()) run();
  });
};

/** For components that stay mounted but render nothing while an unlock is pending. */
export const useUnlockPending = () => useObservable(unlock);

const startFailure = createObservable(false);

/** The service was unreachable at start-up. A signed-in user stays signed in. */
export const setStartFailed = startFailure.set;
export const useStartFailed = () => useObservable(startFailure);
