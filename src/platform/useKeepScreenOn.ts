import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect } from 'react';

const ignore = () => {};
let wishes = 0;

/** Keeps the screen from going dark while the component is there and wants it, where the device can. */
export const useKeepScreenOn = (isWanted = true) => {
  useEffect(() => {
    if (!isWanted) return undefined;
    // Each wish has a name of its own: one that ends must not end another.
    wishes += 1;
    const name = `page-${wishes}`;
    const leave = activateKeepAwakeAsync(name).then(() => true, ignore);
    // Leave that comes too late is given back.
    return () => void leave.then((isGiven) => isGiven && deactivateKeepAwake(name)).catch(ignore);
  }, [isWanted]);
};
