export const isCalendarDay = (date: string | number | Date): date is string =>
  typeof date === 'string' && /^\d{4}-\d\d-\d\d$/.test(date);

/**
 * Reads a date of the service. One without a time is a calendar day, here as everywhere: as a moment
 * it would show a day early in the US.
 */
export const readDate = (date: string | number | Date) => new Date(isCalendarDay(date) ? `${date}T00:00` : date);
