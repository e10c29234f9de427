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

/** Days on which money can move. */
export const workdays = WeekdayNames.slice(1, -1);

type Schedule = { dayOfWeek: string; frequency: FrequencyOption };

/** Next date on that weekday, which can be today. If it has passed this week, it follows in one or two weeks. */
export const getNextWeeklyTransferFirstDate = (now: Date, { dayOfWeek, frequency }: Schedule) => {
  const days = WeekdayNames.findIndex((day) => day.dayOfWeek === dayOfWeek) - now.getDay();
  const weeks = frequency === FrequencyOption.BIWEEKLY ? 2 : 1;
  return addDays(now, days >= 0 ? days : days + 7 * weeks);
};
