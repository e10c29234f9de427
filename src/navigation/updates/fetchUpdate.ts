import { promiseTimeout } from '../../core/promiseTimeout';
import { otaLogger } from '../../core/reporting/loggers';
import { reloadApp, updates } from '../../platform/updates';

/** Whoever presses "Restart" waits no longer for a service that doesn't answer. */
const CHECK_LIMIT = 6_000;

/** Takes what the service has for the app's code, if anything, and starts again with it. */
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

/** Starts again in every case, with newer code where there is some. */
export const fetchOtaAndAlwaysReload = async () => {
  if (!(await fetchOtaAndPossiblyReload())) await reloadApp();
};
