export const isCalendarDay = (date: string | number | Date): date is string =>
  typeof date === 'string' && /^\d{4}-\d\d-\d\d$/.test(date);

/**
 * Parses a date from the service. A date without a time is a local calendar day: as UTC it would show a day early in
 * the US.
 */
export const readDate = (date: string | number | Date) => new Date(isCalendarDay(date) ? `${date}T00:00` : date);
