import { getCalendars } from 'expo-localization';

/** Time zone of the device, such as "America/New_York". */
export const getTimeZone = () => getCalendars()[0]?.timeZone ?? null;
