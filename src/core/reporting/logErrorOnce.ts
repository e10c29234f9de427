import { SessionEnded } from '../session';
import { generalLogger } from './loggers';

const noted = new WeakSet<object>();

/** Logs the failure of a user action. An error that is caught and rethrown is logged once. */
export const logErrorOnce = (error: unknown) => {
  const failure = Object(error);
  if (failure instanceof SessionEnded || noted.has(failure)) return;
  noted.add(failure);
  // A warning, because each error would be sent as a report, including everyday refusals.
  generalLogger.warn('A press failed', error);
};
