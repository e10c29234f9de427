/*
 * Checks run dates against fixed UTC times, covering weekdays, month ends, daylight saving time
 * and the New York calendar. `nextRunAfter` starts its search on the following day, whereas
 * `firstRun` lets a weekly schedule begin today.
 */
import { firstRun, nextRunAfter, type Schedule } from './schedules';

const weekly = (dayOfWeek: string, intervalCount = 1): Schedule => ({ style: 'interval', intervalCount, dayOfWeek });
const monthly = (...days: number[]): Schedule => ({ style: 'days', days });

// The market closes at 20:00 UTC in summer and at 21:00 in winter.
test.each<[name: string, after: string, schedule: Schedule, next: string]>([
  ['a weekly schedule runs on the next such weekday', '2026-03-13T20:00Z', weekly('Monday'), '2026-03-16T20:00Z'],
  ['a weekly schedule skips the current day', '2026-03-16T20:00Z', weekly('Monday'), '2026-03-23T20:00Z'],
  ['a schedule for every other week leaves one out', '2026-03-16T20:00Z', weekly('Monday', 2), '2026-03-30T20:00Z'],
  [
    'runs stay at the close when daylight saving time begins',
    '2026-03-02T21:00Z',
    weekly('Monday'),
    '2026-03-09T20:00Z',
  ],
  ['weekdays follow the calendar of New York', '2026-03-17T02:00Z', weekly('Tuesday'), '2026-03-17T20:00Z'],
  ['a monthly schedule can have several days', '2026-03-13T20:00Z', monthly(1, 15), '2026-03-15T20:00Z'],
  ['day 31 stands for the last day of a month', '2026-04-01T20:00Z', monthly(31), '2026-04-30T20:00Z'],
  ['a day that the month lacks moves to its last day', '2026-02-01T21:00Z', monthly(30), '2026-02-28T21:00Z'],
])('%s', (_, after, schedule, next) => {
  // For every other week, the search from Monday, March 16 finds March 23, then adds the one week
  // left out: March 30.
  expect(nextRunAfter(Date.parse(after), schedule)).toBe(Date.parse(next));
});

// The app's schedule picker announces the same day.
test.each<[string, Schedule, string]>([
  ['2026-03-11', weekly('Friday', 2), '2026-03-13'],
  ['2026-03-11', weekly('Wednesday'), '2026-03-11'],
  ['2026-03-11', weekly('Monday'), '2026-03-16'],
  ['2026-03-11', weekly('Monday', 2), '2026-03-23'],
  ['2026-03-08', weekly('Monday', 2), '2026-03-09'],
])('a schedule created on %s starts on the day that the app announced', (today, schedule, first) => {
  // 15:00 UTC is before the close on the same New York date. From Wednesday, March 11, Monday lies
  // 2 days back, so an interval of 2 adds 14 days: 12 days ahead is March 23. Friday is still to
  // come that week, so its interval doesn't delay it.
  expect(firstRun(Date.parse(`${today}T15:00Z`), schedule)).toBe(Date.parse(`${first}T20:00Z`));
});
