const [SUNDAY, MONDAY, THURSDAY, FRIDAY, SATURDAY] = [0, 1, 4, 5, 6];

/** First such weekday on or after a date, as a midnight in UTC. */
export const weekdayFrom = (weekday: number, year: number, month: number, date: number) => {
  const from = new Date(Date.UTC(year, month - 1, date)).getUTCDay();
  return Date.UTC(year, month - 1, date + ((7 + weekday - from) % 7));
};

/** Two days before Easter, the Sunday after the first full moon of spring. The formula is valid until 2099. */
const goodFriday = (year: number) => {
  const cycle = year % 19;
  const age = (19 * cycle + 24) % 30;
  const isLate = age === 29 || (age === 28 && cycle > 10);
  return weekdayFrom(FRIDAY, year, 3, 20 + age - (isLate ? 1 : 0));
};

/** A holiday on a Sunday moves to Monday, one on a Saturday to Friday. New Year's Day never moves into the old year. */
const observed = (year: number, month: number, date: number) => {
  const weekday = new Date(Date.UTC(year, month - 1, date)).getUTCDay();
  const moved = weekday === SUNDAY ? 1 : weekday === SATURDAY && month !== 1 ? -1 : 0;
  return Date.UTC(year, month - 1, date + moved);
};

/** Holidays of the exchange, as midnights in UTC. */
export const holidaysOf = (year: number) => [
  observed(year, 1, 1),
  weekdayFrom(MONDAY, year, 1, 15),
  weekdayFrom(MONDAY, year, 2, 15),
  goodFriday(year),
  weekdayFrom(MONDAY, year, 5, 25),
  observed(year, 6, 19),
  observed(year, 7, 4),
  weekdayFrom(MONDAY, year, 9, 1),
  weekdayFrom(THURSDAY, year, 11, 22),
  observed(year, 12, 25),
];
