import { dateFormat } from './dateFormat';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 1, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2026, 2, 10, 0, 5), 'Today'],
  ['2026-03-10', 'Today'],
  [new Date(2026, 2, 9, 23), '2 hours ago'],
  [new Date(2026, 2, 8, 2).getTime(), '1 day ago'],
  ['2026-03-07', '3 days ago'],
  [new Date(2026, 1, 1).toISOString(), '1 month ago'],
  ['2025-03-14', '1 year ago'],
  ['2023-01-01', '3 years ago'],
  ['2026-03-13', 'in 2 days'],
])('the time since %s reads %s', (date, text) => {
  expect(dateFormat.readableDurationSince(date)).toBe(text);
});

test.each([
  [20, 'just now'],
  [60, 'a minute ago'],
  [5 * 60 + 59, '5 minutes ago'],
  [3600, 'an hour ago'],
  [47 * 3600, 'a day ago'],
  [48 * 3600, '2 days ago'],
])('%s seconds ago reads %s', (seconds, text) => {
  expect(dateFormat.timeAgo(Date.now() - seconds * 1000)).toBe(text);
});

test.each([
  ['2024-03-05', ['03/05/24', 'Mar. 05', 'Mar. 5, 2024']],
  [new Date(2024, 11, 31, 23).toISOString(), ['12/31/24', 'Dec. 31', 'Dec. 31, 2024']],
  [null, ['', '', '']],
  ['soon', ['', '', '']],
])('the date %s reads %s', (date, texts) => {
  const { mmddyy, monthAndDay, monthDayYear } = dateFormat;
  expect([mmddyy(date), monthAndDay(date), monthDayYear(date)]).toEqual(texts);
});
