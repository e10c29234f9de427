/** The browser's time zone, like "America/New_York". The older way to ask loads all that it takes to write dates. */
export const getTimeZone = () =>
  typeof Temporal === 'undefined' ? Intl.DateTimeFormat().resolvedOptions().timeZone : Temporal.Now.timeZoneId();
