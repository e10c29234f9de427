import { getCalendars } from 'expo-localization';

/** The device's time zone, like "America/New_York". */
export const getTimeZone = () => getCalendars()[0]?.timeZone ?? null;
