import { useState, useSyncExternalStore } from 'react';

import { isUnlockPending, onUnlockPendingChange } from '../../../core/session';

/** Modals lie above everything, the lock too: what was opened before the app was locked waits until it is unlocked. */
export const useIsBehindLock = () => {
  const isLocked = useSyncExternalStore(onUnlockPendingChange, isUnlockPending);
  const [wasLocked] = useState(isLocked);
  return isLocked && !wasLocked;
};
