import { format, isValid } from 'date-fns';

import { newYorkDay } from '../../../core/format/newYorkDay';
import { readDate } from '../../../core/format/readDate';

/** The date of a transfer; empty when it can't be read. */
export const nextRunText = (nextRun: string | null | undefined, pattern: string) => {
  const date = nextRun ? readDate(nextRun) : null;
  if (!date || !isValid(date)) return '';
  return format(nextRun?.includes('T') ? newYorkDay(date) : date, pattern);
};
