import { format, isValid } from 'date-fns';

import { newYorkDay } from '../../../core/format/newYorkDay';
import { readDate } from '../../../core/format/readDate';

/** Formats the date of a transfer. Empty if the date can't be read. */
export const nextRunText = (nextRun: string | null | undefined, pattern: string) => {
  const date = nextRun ? readDate(nextRun) : null;
  if (!date || !isValid(date)) return '';
  return format(nextRun?.includes('T') ? newYorkDay(date) : date, pattern);
};
