import { Keyboard } from 'react-native';

import { isUnlockPending } from './session';

/** Closes the keyboard, except at the lock screen, where it is needed for the PIN. Safe to call late. */
export const dismissKeyboard = () => {
  if (!isUnlockPending()) Keyboard.dismiss();
};
