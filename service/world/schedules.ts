import { calendarDay, DAY, newYorkTime } from './calendar.ts';
import { Refusal } from './refusal.ts';
import type { Moment, RecurringTransfer } from './types.ts';

export type Schedule = RecurringTransfer['schedule'];

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
/** Day of the month that stands for its last day. */
export const LAST_DAY = 31;

/** Unvalidated schedule from a client. */
export interface WantedSchedule {
  style: string;
  intervalCount?: number;
  dayOfWeek?: string;
  days?: number[];
}

export const readSchedule = ({ style, intervalCount = 1, dayOfWeek = '', days }: WantedSchedule): Schedule => {
  const isDay = (day: unknown) => Number.isInteger(day) && Number(day) >= 1 && Number(day) <= LAST_DAY;
  if (style === 'days' && Array.isArray(days) && days.length && days.every(isDay)) return { style, days };
  if (style === 'interval' && weekdays.includes(dayOfWeek) && (intervalCount === 1 || intervalCount === 2)) {
    return { style, intervalCount, dayOfWeek };
  }
  throw new Refusal('Please choose when the transfer runs.');
};

const runsOn = (date: number, schedule: Schedule) => {
  if (schedule.style === 'interval') return weekdays[new Date(date).getUTCDay()] === schedule.dayOfWeek;
  const day = new Date(date).getUTCDate();
  const isLast = new Date(date + DAY).getUTCDate() === 1;
  return schedule.days.some((wanted) => wanted === day || (isLast && wanted > day));
};

/** Next run after a time, at the close of that day. */
export const nextRunAfter = (time: Moment, schedule: Schedule): Moment => {
  let date = calendarDay(time) + DAY;
  while (!runsOn(date, schedule)) date += DAY;
  const weeksLeftOut = schedule.style === 'interval' ? schedule.intervalCount - 1 : 0;
  return newYorkTime(date + weeksLeftOut * 7 * DAY, 16);
};

/** First run of a new schedule. Today and the rest of this week count for weekly schedules. */
export const firstRun = (time: Moment, schedule: Schedule): Moment => {
  if (schedule.style === 'days') return nextRunAfter(time, schedule);
  const today = calendarDay(time);
  const days = weekdays.indexOf(schedule.dayOfWeek) - new Date(today).getUTCDay();
  return newYorkTime(today + (days >= 0 ? days : days + 7 * schedule.intervalCount) * DAY, 16);
};
