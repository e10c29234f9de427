import { Linking } from 'react-native';

import { APP_STORE_LINK, PLAY_STORE_LINK } from '../../core/links';
import { throwErrorSafe } from '../../core/reporting/errors';
import { os } from '../../platform/os';

/** Opens the app's page in the app store, if there is one. */
export const openAppStore = async () => {
  const link = os === 'android' ? PLAY_STORE_LINK : APP_STORE_LINK;
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
  } catch (error) {
    throwErrorSafe(error);
  }
};
