import { errorReporter } from '../../platform/errorReporter';
import { olderEncryptedStorage } from '../../platform/olderEncryptedStorage';
import { secureStorage } from '../../platform/secureStorage';
import { generalLogger } from '../reporting/loggers';

// iOS key chain status for a missing item.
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

/** Secure storage. Moves values here that older releases encrypted elsewhere. */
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
    // If the older store failed to remove the value, an empty string hides it from the next read.
    if (!removed) await secureStorage.setItem(key, '');
  },
};
