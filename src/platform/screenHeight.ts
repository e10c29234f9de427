import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** The height of the whole screen, system bars included. */
export const useScreenHeight = () => useSyncExternalStore(subscribe, () => Dimensions.get('screen').height);
