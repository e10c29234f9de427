import { throwErrorSafe } from '../../../core/reporting/errors';

const told = new Set<string>();

/** For faults of the form's description, which show up at every drawing. */
export const reportOnce = (message: string) => {
  if (told.has(message)) return;
  told.add(message);
  throwErrorSafe(new Error(message));
};
