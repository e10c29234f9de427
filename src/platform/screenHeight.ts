import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** Height of the whole screen, including system bars. */
export const useScreenHeight = () => useSyncExternalStore(subscribe, () => Dimensions.get('screen').height);
