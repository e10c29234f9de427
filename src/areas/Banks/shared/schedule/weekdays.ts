import { addDays } from 'date-fns';

import { FrequencyOption } from '../../../Funding/shared/frequency';

export const WeekdayNames = [
  { shortName: 'Su', dayOfWeek: 'Sunday' },
  { shortName: 'Mo', dayOfWeek: 'Monday' },
  { shortName: 'Tu', dayOfWeek: 'Tuesday' },
  { shortName: 'We', dayOfWeek: 'Wednesday' },
  { shortName: 'Th', dayOfWeek: 'Thursday' },
  { shortName: 'Fr', dayOfWeek: 'Friday' },
  { shortName: 'Sa', dayOfWeek: 'Saturday' },
];

/** Money moves only on these. */
export const workdays = WeekdayNames.slice(1, -1);

type Schedule = { dayOfWeek: string; frequency: FrequencyOption };

/** The next such day, today included. One that has passed this week comes again in one week, or in two. */
export const getNextWeeklyTransferFirstDate = (now: Date, { dayOfWeek, frequency }: Schedule) => {
  const days = WeekdayNames.findIndex((day) => day.dayOfWeek === dayOfWeek) - now.getDay();
  const weeks = frequency === FrequencyOption.BIWEEKLY ? 2 : 1;
  return addDays(now, days >= 0 ? days : days + 7 * weeks);
};
