import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect } from 'react';

const ignore = () => {};

/** Keeps the screen from going dark while the component is there, where the device can. */
export const useKeepScreenOn = (name: string) => {
  useEffect(() => {
    activateKeepAwakeAsync(name).catch(ignore);
    return () => void deactivateKeepAwake(name).catch(ignore);
  }, [name]);
};
