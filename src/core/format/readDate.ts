import { parseISO, toDate } from 'date-fns';

/**
 * Reads a date of the service. One without a time is a calendar day, here as everywhere: as a moment
 * it would show a day early in the US.
 */
export const readDate = (date: string | number | Date) => (typeof date === 'string' ? parseISO(date) : toDate(date));
