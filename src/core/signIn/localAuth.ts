import {
  distrustBiometrics,
  hasDeviceEnrolled,
  hasDeviceHardware,
  promptForBiometrics,
  trustBiometrics,
} from '../../platform/biometrics';
import { localAuthLogger } from '../reporting/loggers';
import { jsonStorage } from '../storage/jsonStorage';

// Whether biometrics have unlocked the app on this phone ("valid") and whether they changed since ("void"). Stored
// apart from the proof itself.
const MARK = 'biometrics/trust';
type Mark = 'valid' | 'void';

const promptText = 'Verify Your Identity';

/** For iPhones that refuse biometrics after too many failed tries. */
export const BIOMETRICS_PAUSED =
  'Too many tries: your phone has paused Face ID or Touch ID. Lock your phone, unlock it with your passcode, and try again.';

const canAsk = async () => (await Promise.all([hasDeviceHardware(), hasDeviceEnrolled()])).every(Boolean);

/** Whether the system prompt recognised the phone's owner. Never fails. */
export const attemptLocalAuth = async () => {
  try {
    if (!(await canAsk())) {
      localAuthLogger.log('No biometrics on this device');
      return false;
    }
    const success = await promptForBiometrics(promptText);
    localAuthLogger.log(success ? 'Biometrics accepted' : 'Biometrics have changed, or nobody has confirmed them yet');
    if (!success && (await didBiometricsWork())) await jsonStorage.set<Mark>(MARK, 'void');
    return success;
  } catch (error) {
    // Usually the prompt was closed.
    localAuthLogger.info('Biometrics failed', error);
    return false;
  }
};

/** Whether biometrics ever protected the app. Turning them off in the phone's settings must not remove the lock. */
export const didBiometricsWork = () => jsonStorage.get<Mark>(MARK).then(Boolean, () => true);

/**
 * Whether another attempt could succeed. False once the phone's biometrics have changed, or if they were never
 * confirmed.
 */
export const canLocalAuthWork = async () => {
  try {
    return (await jsonStorage.get<Mark>(MARK)) === 'valid' && (await canAsk());
  } catch {
    return true;
  }
};

/**
 * Call right after the investor proved their identity in another way: from then on, this phone's biometrics count as
 * theirs. Resolves to false if the phone asks for confirmation and that is refused.
 */
export const trustLocalAuth = async () => {
  try {
    if ((await jsonStorage.get<Mark>(MARK)) === 'valid') return true;
    if (!(await canAsk())) return false;
    await trustBiometrics(promptText);
    await jsonStorage.set<Mark>(MARK, 'valid');
    return true;
  } catch (error) {
    localAuthLogger.info('Biometrics could not be confirmed', error);
    return false;
  }
};

/** The next investor to sign in may be someone else. */
export const forgetLocalAuth = async () => {
  await jsonStorage.clear(MARK);
  await distrustBiometrics();
};
