import { holidaysOf, weekdayFrom } from './holidays.ts';
import type { Moment } from './types.ts';

export const DAY = 86_400_000;
const FIRST = Date.UTC(2024, 0, 2);

const remembered = <Known>(compute: (year: number) => Known) => {
  const known = new Map<number, Known>();
  return (date: number) => {
    const year = new Date(date).getUTCFullYear();
    const value = known.get(year) ?? compute(year);
    known.set(year, value);
    return value;
  };
};

/** Daylight saving time in New York lasts from the second Sunday of March to the first of November. */
const summerAround = remembered((year) => [weekdayFrom(0, year, 3, 8), weekdayFrom(0, year, 11, 1)] as const);
const holidaysAround = remembered(holidaysOf);

const isWeekend = (date: number) => new Date(date).getUTCDay() % 6 === 0;

/** Trading days as midnights in UTC. The list grows when a later day is requested. */
const tradingDays: number[] = [];

const grow = (until: (latest: number) => boolean) => {
  let date = tradingDays.at(-1) ?? FIRST - DAY;
  while (!until(tradingDays.at(-1) ?? 0)) {
    date += DAY;
    if (!isWeekend(date) && !holidaysAround(date).includes(date)) tradingDays.push(date);
  }
};

const newYorkOffset = (date: number) => {
  const [begin, end] = summerAround(date);
  return date >= begin && date < end ? 4 : 5;
};

/** Time of the given hour in New York on a calendar day. */
export const newYorkTime = (date: number, hour: number): Moment => date + (hour + newYorkOffset(date)) * 3_600_000;

/** Calendar day in New York, as a midnight in UTC. */
export const calendarDay = (time: Moment): number => {
  const shifted = time - newYorkOffset(Math.floor(time / DAY) * DAY) * 3_600_000;
  return Math.floor(shifted / DAY) * DAY;
};

/** The same time of day in New York after that many calendar days, even if the clocks change in between. */
export const daysLater = (time: Moment, days: number): Moment => {
  const date = calendarDay(time);
  return time - newYorkTime(date, 0) + newYorkTime(date + days * DAY, 0);
};

export const dateOf = (day: number): number => {
  grow(() => tradingDays.length > day);
  return tradingDays[day]!;
};

/** First close on or after a calendar day, given as a midnight in UTC. */
export const closeFrom = (date: number): Moment => {
  const day = dayAt(date);
  return closeTime(dateOf(day) < date ? day + 1 : day);
};

export const openingTime = (day: number): Moment => newYorkTime(dateOf(day), 9.5);
export const closeTime = (day: number): Moment => newYorkTime(dateOf(day), 16);

/**
 * Last trading day on or before a calendar day ("2026-03-13" or a midnight in UTC). Earlier dates give the first
 * trading day.
 */
export const dayAt = (date: string | number): number => {
  const wanted = typeof date === 'string' ? Date.parse(`${date}T00:00:00Z`) : date;
  grow((latest) => latest >= wanted);
  let [low, high] = [0, tradingDays.length - 1];
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if (tradingDays[middle]! <= wanted) low = middle;
    else high = middle - 1;
  }
  return low;
};

/** Trading day of the latest close. */
export const lastClosedDay = (now: Moment): number => {
  const day = dayAt(calendarDay(now));
  return closeTime(day) <= now ? day : Math.max(0, day - 1);
};

const monthOf = (day: number) => new Date(dateOf(day)).getUTCMonth();

/** Whether this is the first trading day of a month. */
export const isMonthStart = (day: number) => day > 0 && monthOf(day) !== monthOf(day - 1);

/** Whether this is the first trading day of a quarter. */
export const isPayday = (day: number) => isMonthStart(day) && monthOf(day) % 3 === 0;

/** Calendar days between the first trading day and this one. */
export const calendarAge = (day: number) => (dateOf(day) - FIRST) / DAY;

/** Weekdays between the first trading day and this one, holidays or not. */
export const weekdayAge = (day: number) => {
  // Counted from a Monday.
  const age = calendarAge(day) + 1;
  return Math.floor(age / 7) * 5 + (age % 7) - 1;
};
