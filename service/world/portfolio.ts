import { calendarDay, closeTime, DAY, dateOf, dayAt, lastClosedDay, openingTime } from './calendar.ts';
import { strategies } from './catalogue.ts';
import { priceDuring, priceOf } from './market.ts';
import type { Account, Entry, Moment, World } from './types.ts';

export const cents = (dollars: number) => {
  const rounded = Math.round(dollars * 100) / 100;
  return rounded === 0 ? 0 : rounded;
};

/** Removes floating-point noise from a fraction. */
export const roundFraction = (fraction: number) => Math.round(fraction * 1e6) / 1e6 + 0;

export const strategyKeys = ['cash', ...strategies.map(({ key }) => key)];

/** One strategy, or the cash, in one account, with its ledger entries. */
export interface Holding {
  accountId: string;
  strategy: string;
  entries: Entry[];
}

/** Selects the holdings that a total or performance covers. */
export const holdingsOf = (world: World, accountIds: string[], keys: string[] = strategyKeys): Holding[] =>
  accountIds.flatMap((accountId) =>
    keys.map((strategy) => ({
      accountId,
      strategy,
      entries: world.entries.filter((entry) => entry.accountId === accountId && entry.strategy === strategy),
    })),
  );

const unitsOn = ({ entries }: Holding, day: number) =>
  entries.reduce((units, entry) => (entry.day <= day ? units + entry.units : units), 0);

const exactValue = (holding: Holding, day: number) => {
  const units = unitsOn(holding, day);
  return units ? units * priceOf(holding.strategy, day) : 0;
};

const exactTotal = (holdings: Holding[], day: number) =>
  holdings.reduce((sum, holding) => sum + exactValue(holding, day), 0);

/** Value at a close. Sums rounded values, so that a total agrees with the list below it. */
export const totalOn = (holdings: Holding[], day: number) =>
  cents(holdings.reduce((sum, holding) => sum + cents(exactValue(holding, day)), 0));

export const today = (world: World) => lastClosedDay(world.now);

export const valueOf = (world: World, accountId: string, strategy: string) =>
  totalOn(holdingsOf(world, [accountId], [strategy]), today(world));

export const isInvestedIn = (world: World, accounts: Pick<Account, 'accountId'>[], strategy: string) =>
  accounts.some(({ accountId }) => valueOf(world, accountId, strategy) > 0);

export const unitsOf = (world: World, accountId: string, strategy: string, day = today(world)) =>
  holdingsOf(world, [accountId], [strategy]).reduce((sum, holding) => sum + unitsOn(holding, day), 0);

/** Units to sell for an amount. All of them if less than a cent would remain. */
export const unitsFor = (world: World, accountId: string, strategy: string, amount: number, day: number) =>
  amount >= totalOn(holdingsOf(world, [accountId], [strategy]), day)
    ? unitsOf(world, accountId, strategy, day)
    : amount / priceOf(strategy, day);

export const accountTotal = (world: World, accountId: string) => totalOn(holdingsOf(world, [accountId]), today(world));

export const periodKeys = ['d1', 'w1', 'm1', 'm3', 'YTD', 'y1', 'all', 'lastYear'] as const;
export type PeriodKey = (typeof periodKeys)[number];

const monthsBefore = (date: number, months: number) => {
  const then = new Date(date);
  const day = then.getUTCDate();
  then.setUTCDate(1);
  then.setUTCMonth(then.getUTCMonth() - months);
  const lastOfMonth = new Date(Date.UTC(then.getUTCFullYear(), then.getUTCMonth() + 1, 0)).getUTCDate();
  return then.setUTCDate(Math.min(day, lastOfMonth));
};

/** First and last trading day of a period. Its change counts from the close of the first. */
export const periodDays = (now: Moment, period: PeriodKey): [first: number, last: number] => {
  const last = lastClosedDay(now);
  const date = dateOf(last);
  const yearEnd = (back: number) => dayAt(Date.UTC(new Date(date).getUTCFullYear() - back, 11, 31));
  const firsts: Record<PeriodKey, () => number> = {
    d1: () => last - 1,
    w1: () => dayAt(date - 7 * DAY),
    m1: () => dayAt(monthsBefore(date, 1)),
    m3: () => dayAt(monthsBefore(date, 3)),
    YTD: () => yearEnd(1),
    y1: () => dayAt(monthsBefore(date, 12)),
    all: () => 0,
    lastYear: () => yearEnd(2),
  };
  return [Math.max(0, firsts[period]()), period === 'lastYear' ? yearEnd(1) : last];
};

export interface Row {
  time: Moment;
  total: number;
  /** Change since the start of the period, without deposits and withdrawals. */
  dollars: number;
  percent: number;
  /** Net deposits since the first one. */
  transfers: number;
}

/** Values of one unit, for charts of a strategy or security without an account. */
export const unitRows = (
  now: Moment,
  period: PeriodKey,
  priceAt: (day: number) => number,
  priceWithin: (day: number, part: number) => number,
): Row[] => {
  const [from, last] = periodDays(now, period);
  const start = priceAt(from);
  const row = (time: Moment, price: number): Row => ({
    time,
    total: cents(price),
    dollars: cents(price - start),
    percent: price / start - 1,
    transfers: 0,
  });
  const points = POINTS_PER_DAY[period] ?? 1;
  const rows = [row(closeTime(from), start)];
  for (let day = from + 1; day <= last; day++) {
    for (let point = 1; point < points; point++)
      rows.push(row(timeWithin(day, point / points), priceWithin(day, point / points)));
    rows.push(row(closeTime(day), priceAt(day)));
  }
  return rows;
};

const timeWithin = (day: number, part: number) => openingTime(day) + part * (closeTime(day) - openingTime(day));

const POINTS_PER_DAY: Partial<Record<PeriodKey, number>> = { d1: 26, w1: 13 };

const computed = new WeakMap<World, { state: string; rows: Map<string, Row[]> }>();

/** Caches rows until the clock or the ledger changes. */
const cachedRows = (world: World, scope: Holding[], period: PeriodKey, compute: () => Row[]) => {
  const state = `${world.now} ${world.entries.length}`;
  let known = computed.get(world);
  if (known?.state !== state) computed.set(world, (known = { state, rows: new Map() }));
  const key = [period, ...scope.map(({ accountId, strategy }) => `${accountId}:${strategy}`)].join(' ');
  const rows = known.rows.get(key) ?? compute();
  known.rows.set(key, rows);
  return rows;
};

/** Values over a period, oldest first. The last row is the performance of the whole period. */
export const rowsOf = (world: World, scope: Holding[], period: PeriodKey): Row[] =>
  cachedRows(world, scope, period, () => computeRows(world, scope, period));

const computeRows = (world: World, scope: Holding[], period: PeriodKey): Row[] => {
  const holdings = scope.filter(({ entries }) => entries.length);
  const [from, last] = periodDays(world.now, period);
  const begin = Math.max(from, Math.min(...holdings.flatMap(({ entries }) => entries.map(({ day }) => day))));
  if (!holdings.length || begin > last) return [];

  const start = totalOn(holdings, begin);
  const flows = holdings.flatMap(({ entries }) => entries);
  // A fee lowers an account's return. The cash that pays it counts as taken out, not as lost interest.
  const isCash = holdings.every(({ strategy }) => strategy === 'cash');
  const flowOf = ({ dollars, units, day }: Entry) => (isCash && !dollars ? units * priceOf('cash', day) : dollars);
  const flowsOn = (day: number) => flows.reduce((sum, e) => (e.day === day ? sum + flowOf(e) : sum), 0);
  const paidBefore = flows.reduce((sum, e) => (e.day <= begin ? sum + flowOf(e) : sum), 0);
  const points = POINTS_PER_DAY[period] ?? 1;
  const rows: Row[] = [{ time: closeTime(begin), total: start, dollars: 0, percent: 0, transfers: cents(paidBefore) }];
  let growth = 1;
  let transfers = 0;

  for (let day = begin + 1; day <= last; day++) {
    const before = exactTotal(holdings, day - 1);
    for (let point = 1; point < points; point++) {
      const part = point / points;
      const values = holdings.map((h) => unitsOn(h, day - 1) * priceDuring(h.strategy, day, part));
      const total = cents(values.reduce((sum, value) => sum + cents(value), 0));
      const exact = values.reduce((sum, value) => sum + value, 0);
      rows.push({
        time: timeWithin(day, part),
        total,
        dollars: cents(total - start - transfers),
        percent: before ? growth * (exact / before) - 1 : growth - 1,
        transfers: cents(paidBefore + transfers),
      });
    }
    const flow = flowsOn(day);
    if (before > 0.005) growth *= (exactTotal(holdings, day) - flow) / before;
    transfers += flow;
    const total = totalOn(holdings, day);
    rows.push({
      time: closeTime(day),
      total,
      dollars: cents(total - start - transfers),
      percent: growth - 1,
      transfers: cents(paidBefore + transfers),
    });
  }
  return rows;
};

export interface Performance {
  percent: number;
  dollars: number;
}

/** Change over a period, taken from its last row. */
export const performanceOf = (world: World, scope: Holding[], period: PeriodKey): Performance => {
  const { percent = 0, dollars = 0 } = rowsOf(world, scope, period).at(-1) ?? {};
  return { percent: roundFraction(percent), dollars };
};

/** Calendar year in New York. Contributions count for it by default. */
export const yearOf = (time: Moment) => new Date(calendarDay(time)).getUTCFullYear();
