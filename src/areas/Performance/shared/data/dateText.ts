import { format } from 'date-fns';

import { readDate } from '../../../../core/format/readDate';

/** A row's time in the given form; nothing when it can't be read. */
export const dateText = (timestamp: string, form: string) => {
  const date = readDate(timestamp);
  return Number.isNaN(date.getTime()) ? '' : format(date, form);
};
