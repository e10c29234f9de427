import { throwErrorSafe } from '../../../core/reporting/errors';

const reported = new Set<string>();

/** Reports a fault in a form's description once, instead of on every render. */
export const reportOnce = (message: string) => {
  if (reported.has(message)) return;
  reported.add(message);
  throwErrorSafe(new Error(message));
};
