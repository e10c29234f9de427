import { format, isValid } from 'date-fns';

import { readDate } from '../../../core/format/readDate';

/** The date of a transfer; empty when it can't be read. */
export const nextRunText = (nextRun: string | null | undefined, pattern: string) => {
  const date = nextRun ? readDate(nextRun) : null;
  return date && isValid(date) ? format(date, pattern) : '';
};
