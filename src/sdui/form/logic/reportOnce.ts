import { throwErrorSafe } from '../../../core/reporting/errors';

const told = new Set<string>();

/** Reports a fault in a form's description once, instead of on every render. */
export const reportOnce = (message: string) => {
  if (told.has(message)) return;
  told.add(message);
  throwErrorSafe(new Error(message));
};
