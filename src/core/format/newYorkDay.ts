import { isCalendarDay, readDate } from './readDate';

let format: Intl.DateTimeFormat | undefined;

/**
 * Reads a date of the service as the day that it is in New York then, whatever the phone's time zone: banks and markets
 * keep New York's days. A date without a time stays the day that it names.
 */
export const newYorkDay = (date: string | number | Date) => {
  const moment = readDate(date);
  if (isCalendarDay(date) || Number.isNaN(moment.getTime())) return moment;
  // Making a format is slow, and lists ask for every row.
  format ??= new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/New_York',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
  });
  const parts = format.formatToParts(moment);
  const read = (wanted: 'year' | 'month' | 'day') => Number(parts.find(({ type }) => type === wanted)?.value);
  return new Date(read('year'), read('month') - 1, read('day'));
};
