import { BackHandler } from 'react-native';

/** The phone's own back button. The listener tells whether it has dealt with the press; else the app is left. */
export const onBackButton = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};
