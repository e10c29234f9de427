import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect } from 'react';

const ignore = () => {};
let requests = 0;

/** Keeps the screen on while the component is mounted and `isWanted` is true, if the device supports it. */
export const useKeepScreenOn = (isWanted = true) => {
  useEffect(() => {
    if (!isWanted) return undefined;
    // Each component needs its own tag, so that releasing one doesn't release another.
    requests += 1;
    const name = `page-${requests}`;
    const leave = activateKeepAwakeAsync(name).then(() => true, ignore);
    // If the lock is granted after unmounting, it is released immediately.
    return () => void leave.then((isGiven) => isGiven && deactivateKeepAwake(name)).catch(ignore);
  }, [isWanted]);
};
