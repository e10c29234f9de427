/** The browser's time zone, like "America/New_York". */
export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
