import { hasHardwareAsync } from 'expo-local-authentication';
import {
  canUseBiometricAuthentication,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
} from 'expo-secure-store';

// Given out only to the faces and fingers that were enrolled when it was saved: the phone forgets it as soon as
// another one is added, and neither its passcode nor a weak camera opens it.
const KEY = 'velor.biometric-proof';
const access = {
  keychainService: 'biometrics',
  requireAuthentication: true,
  keychainAccessible: WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

export const hasDeviceHardware = () => hasHardwareAsync();

export const hasDeviceEnrolled = async () => canUseBiometricAuthentication();

/** The phone's own prompt. Refused also when nothing was saved for it, or no longer holds. */
export const promptForBiometrics = async (authenticationPrompt: string) =>
  (await getItemAsync(KEY, { ...access, authenticationPrompt })) !== null;

/** From now on the biometrics of this phone open the app. Android asks for them at once. */
export const trustBiometrics = async (authenticationPrompt: string) => {
  // A saved one that has become invalid can't be replaced on iPhones.
  await deleteItemAsync(KEY, access);
  await setItemAsync(KEY, 'known', { ...access, authenticationPrompt });
};

export const distrustBiometrics = () => deleteItemAsync(KEY, access);
