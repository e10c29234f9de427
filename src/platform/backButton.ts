import { BackHandler, DeviceEventEmitter } from 'react-native';

/** Listens to the device's back button. False closes the app. */
export const onBackButton = (listener: () => boolean | 'ignored') => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => !!listener());
  return () => subscription.remove();
};

/** Forwards a press that a dialog received but doesn't handle: on Android an open dialog keeps presses from the app. */
export const forwardBackPress = () => DeviceEventEmitter.emit('hardwareBackPress');
