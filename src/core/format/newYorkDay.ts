import { isCalendarDay, readDate } from './readDate';

let format: Intl.DateTimeFormat | undefined;

/**
 * Calendar day in New York at a given time, regardless of the device's time zone: banks and markets use it. A date
 * without a time stays the same day.
 */
export const newYorkDay = (date: string | number | Date) => {
  const moment = readDate(date);
  if (isCalendarDay(date) || Number.isNaN(moment.getTime())) return moment;
  // Created once: creating a format is slow, and lists need one for each row.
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

/** Year for which an IRA contribution counts today. */
export const getThisYear = () => newYorkDay(new Date()).getFullYear();
