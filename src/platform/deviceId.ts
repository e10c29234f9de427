import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';

import { os } from './os';

/** What tells this device from the others of an investor. An iPhone has none to tell right after its own start. */
export const getDeviceId = async () => (os === 'android' ? getAndroidId() : getIosIdForVendorAsync());
