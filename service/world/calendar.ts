import type { Moment } from './types.ts';

export const DAY = 86_400_000;
const FIRST = Date.UTC(2024, 0, 2);

/** The calendar days on which there is trading, as midnights in UTC; grown when a later one is asked for. */
const tradingDays: number[] = [];

const grow = (until: (latest: number) => boolean) => {
  let date = tradingDays.at(-1) ?? FIRST - DAY;
  while (!until(tradingDays.at(-1) ?? 0)) {
    date += DAY;
    const weekday = new Date(date).getUTCDay();
    if (weekday !== 0 && weekday !== 6) tradingDays.push(date);
  }
};

const summers = new Map<number, [begin: number, end: number]>();

/** New York keeps summer time from the second Sunday of March to the first of November. */
const summerOf = (year: number) => {
  const sunday = (month: number, which: number) => {
    const first = new Date(Date.UTC(year, month, 1));
    return Date.UTC(year, month, 1 + ((7 - first.getUTCDay()) % 7) + 7 * (which - 1));
  };
  const summer = summers.get(year) ?? [sunday(2, 2), sunday(10, 1)];
  summers.set(year, summer);
  return summer;
};

const newYorkOffset = (date: number) => {
  const [begin, end] = summerOf(new Date(date).getUTCFullYear());
  return date >= begin && date < end ? 4 : 5;
};

/** That hour of that calendar day in New York. */
export const newYorkTime = (date: number, hour: number): Moment => date + (hour + newYorkOffset(date)) * 3_600_000;

/** The calendar day in New York, as a midnight in UTC. */
export const calendarDay = (time: Moment): number => {
  const shifted = time - newYorkOffset(Math.floor(time / DAY) * DAY) * 3_600_000;
  return Math.floor(shifted / DAY) * DAY;
};

/** The same time of day in New York, so many calendar days later: also where summer time begins or ends between. */
export const daysLater = (time: Moment, days: number): Moment => {
  const date = calendarDay(time);
  return time - newYorkTime(date, 0) + newYorkTime(date + days * DAY, 0);
};

export const dateOf = (day: number): number => {
  grow(() => tradingDays.length > day);
  return tradingDays[day]!;
};

/** The first close on or after a calendar day, given as a midnight in UTC. */
export const closeFrom = (date: number): Moment => {
  const day = dayAt(date);
  return closeTime(dateOf(day) < date ? day + 1 : day);
};

export const openingTime = (day: number): Moment => newYorkTime(dateOf(day), 9.5);
export const closeTime = (day: number): Moment => newYorkTime(dateOf(day), 16);

/** The last trading day on or before a calendar day ("2026-03-13" or a midnight in UTC); the first one for earlier days. */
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

/** The trading day whose close was the last one. */
export const lastClosedDay = (now: Moment): number => {
  const day = dayAt(calendarDay(now));
  return closeTime(day) <= now ? day : Math.max(0, day - 1);
};

const monthOf = (day: number) => new Date(dateOf(day)).getUTCMonth();

/** The first trading day of a month. */
export const isMonthStart = (day: number) => day > 0 && monthOf(day) !== monthOf(day - 1);

/** The first trading day of a quarter. */
export const isPayday = (day: number) => isMonthStart(day) && monthOf(day) % 3 === 0;

/** Calendar days between the first trading day and this one. */
export const calendarAge = (day: number) => (dateOf(day) - FIRST) / DAY;
