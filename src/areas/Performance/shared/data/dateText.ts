import { format } from 'date-fns';

import { readDate } from '../../../../core/format/readDate';

/** Formats the time of a row; empty for an invalid date. */
export const dateText = (timestamp: string, form: string) => {
  const date = readDate(timestamp);
  return Number.isNaN(date.getTime()) ? '' : format(date, form);
};
