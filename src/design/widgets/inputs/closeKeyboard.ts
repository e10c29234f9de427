import { Keyboard, Platform } from 'react-native';

/** In the browser the field keeps the focus: the Tab key goes on from there. */
export const closeKeyboard = () => {
  if (Platform.OS !== 'web') Keyboard.dismiss();
};
