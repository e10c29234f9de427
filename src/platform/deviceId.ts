import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';

import { os } from './os';

/**
 * Identifies this device among an investor's devices. On iPhones it may be missing right after a restart of the phone.
 */
export const getDeviceId = async () => (os === 'android' ? getAndroidId() : getIosIdForVendorAsync());
