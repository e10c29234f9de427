import { useSyncExternalStore } from 'react';

import { createObservable } from '../../utils/observable';
import { currentSession } from '../session';

// Allows one submission at a time in the whole app, so that a second press can't move money twice.

type Submitting = { session: number };

const current = createObservable<Submitting | undefined>(undefined);

export const isSubmitting = () => current.get()?.session === currentSession();

/** True on every page, even one opened after the press. */
export const useIsSubmitting = () => useSyncExternalStore(current.subscribe, isSubmitting);

/** Runs everything that a press on a submit button does. Ignored while an earlier press is still being handled. */
export const submitOnce = async (work: () => Promise<void>) => {
  if (isSubmitting()) return;
  const own = { session: currentSession() };
  current.set(own);
  try {
    await work();
  } finally {
    if (current.get() === own) current.set(undefined);
  }
};
