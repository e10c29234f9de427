const calendarDay = /^\d{4}-\d\d-\d\d$/;

/**
 * Reads a date of the service. One without a time is a calendar day, here as everywhere: as a moment
 * it would show a day early in the US.
 */
export const readDate = (date: string | number | Date) =>
  new Date(typeof date === 'string' && calendarDay.test(date) ? `${date}T00:00` : date);
