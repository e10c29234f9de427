import { hasHardwareAsync } from 'expo-local-authentication';
import {
  canUseBiometricAuthentication,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
} from 'expo-secure-store';

// Only readable with biometrics that were enrolled when it was saved: the phone deletes it when a new face or finger is
// added. Neither the passcode nor weak face recognition can open it.
const KEY = 'velor.biometric-proof';
const access = {
  keychainService: 'biometrics',
  requireAuthentication: true,
  keychainAccessible: WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

export const hasDeviceHardware = () => hasHardwareAsync();

export const hasDeviceEnrolled = async () => canUseBiometricAuthentication();

/** Shows the system prompt. Also false if nothing was saved or the saved entry has become invalid. */
export const promptForBiometrics = async (authenticationPrompt: string) =>
  (await getItemAsync(KEY, { ...access, authenticationPrompt })) !== null;

/** Lets this phone's biometrics unlock the app. Android asks for them immediately. */
export const trustBiometrics = async (authenticationPrompt: string) => {
  // On iPhones an invalid entry can't be overwritten.
  await deleteItemAsync(KEY, access);
  await setItemAsync(KEY, 'known', { ...access, authenticationPrompt });
};

export const distrustBiometrics = () => deleteItemAsync(KEY, access);
