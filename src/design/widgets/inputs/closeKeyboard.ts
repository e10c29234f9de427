import { Platform } from 'react-native';

import { dismissKeyboard } from '../../../core/dismissKeyboard';

/** In browsers the field keeps its focus, so that the Tab key continues from it. */
export const closeKeyboard = () => {
  if (Platform.OS !== 'web') dismissKeyboard();
};
