import { Keyboard } from 'react-native';

import { isUnlockPending } from './session';

/** For what ends late. Behind the lock the keyboard is the lock's: the PIN is typed on it. */
export const dismissKeyboard = () => {
  if (!isUnlockPending()) Keyboard.dismiss();
};
