import { format, isValid } from 'date-fns';

import { newYorkDay } from '../../../core/format/newYorkDay';

/** Formats the date of a transfer. Empty if the date can't be read. */
export const nextRunText = (nextRun: string | null | undefined, pattern: string) => {
  const day = nextRun ? newYorkDay(nextRun) : null;
  return day && isValid(day) ? format(day, pattern) : '';
};
