import { BackHandler, DeviceEventEmitter } from 'react-native';

/** The phone's own back button. The listener tells whether it has dealt with the press; else the app is left. */
export const onBackButton = (listener: () => boolean) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

/** For a dialog that gets a press which is not meant for it: on Android the one in front keeps them from the app. */
export const passBackPressOn = () => DeviceEventEmitter.emit('hardwareBackPress');
