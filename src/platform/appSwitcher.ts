import { enableAppSwitcherProtectionAsync } from 'expo-screen-capture';
import { Platform } from 'react-native';

/** The phone keeps a picture of each app that is left: of this one a blurred one. Android is told so by its activity. */
export const hideInAppSwitcher = async () => {
  if (Platform.OS === 'ios') await enableAppSwitcherProtectionAsync(1);
};
