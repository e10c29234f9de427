import { otaLogger } from '../../core/reporting/loggers';
import { reloadApp, updates } from '../../platform/updates';
import { promiseTimeout } from '../../utils/promiseTimeout';

/** Limits the wait after pressing "Restart", in case the service doesn't respond. */
const CHECK_LIMIT = 6_000;

/** Installs an available update or rollback and restarts the app. Resolves to false if there was none. */
export const fetchOtaAndPossiblyReload = async () => {
  try {
    const { isAvailable, isRollback } = await promiseTimeout(CHECK_LIMIT, updates.check());
    if (!isAvailable && !isRollback) return false;
    await updates.fetch();
    await updates.restart();
    return true;
  } catch (error) {
    otaLogger.error(`Error attempting to apply OTA: ${String(error)}`);
    return false;
  }
};

/** Restarts in every case, with newer code if available. */
export const fetchOtaAndAlwaysReload = async () => {
  if (!(await fetchOtaAndPossiblyReload())) await reloadApp();
};
