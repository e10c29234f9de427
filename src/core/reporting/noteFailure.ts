import { SessionEnded } from '../session';
import { generalLogger } from './loggers';

const noted = new WeakSet<object>();

/** For what a press ended with, before it is put into words. One that is caught and thrown on is noted once. */
export const noteFailure = (error: unknown) => {
  const failure = Object(error);
  if (failure instanceof SessionEnded || noted.has(failure)) return;
  noted.add(failure);
  // No error: each refusal would then be sent as a report.
  generalLogger.warn('A press failed', error);
};
