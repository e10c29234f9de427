import { SessionEnded } from '../session';
import { generalLogger } from './loggers';

const noted = new WeakSet<object>();

/** For what a press ended with, before it is put into words. One that several hands pass on is noted once. */
export const noteFailure = (error: unknown) => {
  const failure = Object(error);
  if (failure instanceof SessionEnded || noted.has(failure)) return;
  noted.add(failure);
  // As an error it would be a report of its own, for each refusal.
  generalLogger.warn('A press failed', error);
};
