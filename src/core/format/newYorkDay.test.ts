import { newYorkDay } from './newYorkDay';

test.each([
  ['2026-03-14T03:30:00Z', new Date(2026, 2, 13)],
  ['2026-03-14T04:00:00Z', new Date(2026, 2, 14)],
  ['2026-01-01T04:59:00Z', new Date(2025, 11, 31)],
  ['2026-03-14', new Date(2026, 2, 14)],
])('%s is the same day in New York on every phone', (date, day) => {
  expect(newYorkDay(date)).toEqual(day);
});
