import { closeTime, DAY, dateOf, dayAt, daysLater } from './calendar';

test.each([
  ['2026-03-06', '2026-03-12'],
  ['2026-10-30', '2026-11-05'],
])('six days after the close of %s is the close of %s, although the clocks change in between', (from, to) => {
  expect(daysLater(closeTime(dayAt(from)), 6)).toBe(closeTime(dayAt(to)));
});

test.each([
  ['2026', ['01-01', '01-19', '02-16', '04-03', '05-25', '06-19', '07-03', '09-07', '11-26', '12-25']],
  // 1 January 2028 is a Saturday: the exchange still opens on 31 December 2027.
  ['2027', ['01-01', '01-18', '02-15', '03-26', '05-31', '06-18', '07-05', '09-06', '11-25', '12-24']],
])('the exchange is closed on its holidays of %s', (year, holidays) => {
  const days = Array.from({ length: 365 }, (_, day) => Date.parse(`${year}-01-01`) + day * DAY);
  const closed = days.filter((date) => new Date(date).getUTCDay() % 6 && dateOf(dayAt(date)) !== date);
  expect(closed.map((date) => new Date(date).toISOString().slice(5, 10))).toEqual(holidays);
});
