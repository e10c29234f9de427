import { errorReporter } from '../../platform/errorReporter';
import { olderEncryptedStorage } from '../../platform/olderEncryptedStorage';
import { secureStorage } from '../../platform/secureStorage';
import { generalLogger } from '../reporting/loggers';

// What the iOS key chain answers for an item that does not exist.
const NOT_FOUND = -25300;

const removeFromOlder = async (key: string) => {
  try {
    await olderEncryptedStorage.removeItem(key);
    return true;
  } catch (error) {
    const code = (error as { code?: number } | undefined)?.code;
    if (code === NOT_FOUND) return true;
    generalLogger.error(`Removing "${key}" from the older encrypted storage failed: ${code ?? 'No error code'}`);
    errorReporter.captureException(error);
    return false;
  }
};

/** The secure store, which takes over what older releases had encrypted elsewhere. */
export const encryptedStorage = {
  getItem: async (key: string) => {
    const held = await secureStorage.getItem(key);
    if (held !== null) return held;
    const older = await olderEncryptedStorage.getItem(key);
    if (older === null) return null;
    generalLogger.info(`Moved "${key}" from the older encrypted storage`);
    await secureStorage.setItem(key, older);
    return older;
  },
  setItem: (key: string, value: string) => secureStorage.setItem(key, value),
  removeItem: async (key: string) => {
    const removed = await removeFromOlder(key);
    await secureStorage.removeItem(key);
    // An empty text hides what the older store would not let go of, else the next read brings it back.
    if (!removed) await secureStorage.setItem(key, '');
  },
};
