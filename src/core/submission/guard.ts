import { useSyncExternalStore } from 'react';

import { currentSession } from '../session';

// Money is moved by one press at a time, whichever page it was made on.

type Press = { session: number };

let running: Press | undefined;
const listeners = new Set<() => void>();

const setRunning = (next: Press | undefined) => {
  running = next;
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const isSubmitting = () => running?.session === currentSession();

/** Also true for a page that was opened after the press. */
export const useIsSubmitting = () => useSyncExternalStore(subscribe, isSubmitting);

/** What a press on a button that can move money does, all of it. Nothing while an earlier one is at work. */
export const submitOnce = async (work: () => Promise<void>) => {
  if (isSubmitting()) return;
  const press = { session: currentSession() };
  setRunning(press);
  try {
    await work();
  } finally {
    if (running === press) setRunning(undefined);
  }
};
