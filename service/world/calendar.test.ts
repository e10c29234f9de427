import { closeTime, dayAt, daysLater } from './calendar';

test.each([
  ['2026-03-06', '2026-03-12'],
  ['2026-10-30', '2026-11-05'],
])('what begins at the close of %s ends at that of %s, though the clocks changed between', (from, to) => {
  expect(daysLater(closeTime(dayAt(from)), 6)).toBe(closeTime(dayAt(to)));
});
