import { Platform } from 'react-native';

import { dismissKeyboard } from '../../../core/dismissKeyboard';

/** In the browser the field keeps the focus: the Tab key goes on from there. */
export const closeKeyboard = () => {
  if (Platform.OS !== 'web') dismissKeyboard();
};
