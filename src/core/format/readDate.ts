const calendarDay = /^\d{4}-\d\d-\d\d$/;

/**
 * Parses a date from the service. A date without a time is a local calendar day: as UTC it would show a day early in
 * the US.
 */
export const readDate = (date: string | number | Date) =>
  new Date(typeof date === 'string' && calendarDay.test(date) ? `${date}T00:00` : date);
