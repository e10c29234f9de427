import {
  distrustBiometrics,
  hasDeviceEnrolled,
  hasDeviceHardware,
  promptForBiometrics,
  trustBiometrics,
} from '../../platform/biometrics';
import { localAuthLogger } from '../reporting/loggers';
import { jsonStorage } from '../storage/jsonStorage';

// Whether the biometrics of this phone have ever opened the app, and still do. Kept apart from what proves it.
const MARK = 'biometrics/trust';
type Mark = 'valid' | 'void';

const words = 'Verify Your Identity';

const canAsk = async () => (await Promise.all([hasDeviceHardware(), hasDeviceEnrolled()])).every(Boolean);

/** Whether the phone's prompt recognised its owner. Never fails. */
export const attemptLocalAuth = async () => {
  try {
    if (!(await canAsk())) {
      localAuthLogger.log('No biometrics on this device');
      return false;
    }
    const success = await promptForBiometrics(words);
    localAuthLogger.log(success ? 'Biometrics accepted' : 'Biometrics have changed, or nobody has confirmed them yet');
    if (!success && (await didBiometricsWork())) await jsonStorage.set<Mark>(MARK, 'void');
    return success;
  } catch (error) {
    // Mostly somebody has closed the prompt.
    localAuthLogger.info('Biometrics failed', error);
    return false;
  }
};

/** Those who switch biometrics off in the phone's settings don't switch the lock off. */
export const didBiometricsWork = () => jsonStorage.get<Mark>(MARK).then(Boolean, () => true);

/**
 * Whether the phone could still recognise its owner. Not once its biometrics have changed, nor when they were never
 * confirmed: then there is nothing that another try could open.
 */
export const canLocalAuthWork = async () => {
  try {
    return (await jsonStorage.get<Mark>(MARK)) === 'valid' && (await canAsk());
  } catch {
    return true;
  }
};

/**
 * To be called when somebody has just shown in another way who they are: the biometrics of this phone then stand for them.
 * Tells whether they do: the phone may ask its owner to confirm it, who can say no.
 */
export const trustLocalAuth = async () => {
  try {
    if ((await jsonStorage.get<Mark>(MARK)) === 'valid') return true;
    if (!(await canAsk())) return false;
    await trustBiometrics(words);
    await jsonStorage.set<Mark>(MARK, 'valid');
    return true;
  } catch (error) {
    localAuthLogger.info('Biometrics could not be confirmed', error);
    return false;
  }
};

/** The next one to sign in is somebody else, perhaps. */
export const forgetLocalAuth = async () => {
  await jsonStorage.clear(MARK);
  await distrustBiometrics();
};
