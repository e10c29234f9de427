import { addDays, isLastDayOfMonth } from 'date-fns';

import { FrequencyOption, getFrequency } from '../../../Funding/shared/frequency';
import type { FundingRecurrence } from '../../../Funding/shared/fundingState';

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

const getNextMonthlyTransferDate = (now: Date, days: number[]) =>
  Array.from({ length: 31 }, (_, index) => addDays(now, index + 1)).find((date) =>
    days.some((day) => day === date.getDate() || (isLastDayOfMonth(date) && day > date.getDate())),
  );

/** First day of a new schedule. The money can move later, as banks and the exchange may be closed that day. */
export const getFirstPlannedDate = (now: Date, schedule: FundingRecurrence) => {
  const { style, days, dayOfWeek } = schedule;
  if (style === 'days') return getNextMonthlyTransferDate(now, days ?? []);
  return dayOfWeek ? getNextWeeklyTransferFirstDate(now, { dayOfWeek, frequency: getFrequency(schedule) }) : undefined;
};
