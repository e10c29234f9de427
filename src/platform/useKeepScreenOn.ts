import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect } from 'react';

const ignore = () => {};
let requests = 0;

/** Keeps the screen on until the returned function is called, if the device supports it. */
export const keepScreenOn = () => {
  // Each caller needs its own tag, so that releasing one doesn't release another.
  requests += 1;
  const name = `request-${requests}`;
  const leave = activateKeepAwakeAsync(name).then(() => true, ignore);
  // If the lock is granted after the release, it is released immediately.
  return () => void leave.then((isGiven) => isGiven && deactivateKeepAwake(name)).catch(ignore);
};

/** Keeps the screen on while the component is mounted and `isWanted` is true. */
export const useKeepScreenOn = (isWanted = true) =>
  useEffect(() => (isWanted ? keepScreenOn() : undefined), [isWanted]);
