import { hasDeviceEnrolled, hasDeviceHardware, promptForBiometrics } from '../../platform/biometrics';
import { localAuthLogger } from '../reporting/loggers';

/** Whether the phone's prompt recognised its owner. Never fails. */
export const attemptLocalAuth = async () => {
  try {
    const [hardware, enrolled] = await Promise.all([hasDeviceHardware(), hasDeviceEnrolled()]);
    if (!hardware || !enrolled) {
      localAuthLogger.log('No biometrics on this device', { hardware, enrolled });
      return false;
    }
    const success = await promptForBiometrics('Verify Your Identity', 'Cancel');
    localAuthLogger.log(success ? 'Biometrics accepted' : 'Biometrics refused or cancelled');
    return success;
  } catch (error) {
    localAuthLogger.error('Biometrics failed', error);
    return false;
  }
};
