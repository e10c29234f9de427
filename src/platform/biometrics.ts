import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';

export const hasDeviceHardware = () => hasHardwareAsync();

export const hasDeviceEnrolled = () => isEnrolledAsync();

/** The phone's own prompt. */
export const promptForBiometrics = async (promptMessage: string, cancelLabel: string) =>
  (await authenticateAsync({ promptMessage, cancelLabel })).success;
