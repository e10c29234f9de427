/*
 * Turns rows of balances and prices into chart points, header texts and summaries for one
 * strategy, one security or a set of holdings. Account reports get their rows from the selected
 * holdings, while strategy and security charts get theirs from prices alone. Both kinds pass
 * through `chartRows`, which thins them out, adds the plotted value and its baseline and formats
 * the texts. The untyped reports rename the period keys through `reportKeys`, but the typed charts
 * keep them. Nothing here changes the world, so the functions can be called in any order.
 */
import { closeTime } from './calendar.ts';
import { CASH_RATE } from './catalogue.ts';
import { closeDuring, closeOf, priceDuring, priceOf } from './market.ts';
import {
  cents,
  type Holding,
  holdingsOf,
  performanceOf,
  periodDays,
  type PeriodKey,
  periodKeys,
  roundFraction,
  type Row,
  rowsOf,
  today,
  totalOn,
  unitRows,
} from './portfolio.ts';
import type { World } from './types.ts';
import { exactDollars, longDate, percent, shortTime } from './wording.ts';

/** Period names in the untyped reports. */
const reportKeys: Record<PeriodKey, string> = {
  d1: 'oneDay',
  w1: 'oneWeek',
  m1: 'oneMonth',
  m3: 'threeMonths',
  YTD: 'yearToDate',
  y1: 'oneYear',
  all: 'all',
  lastYear: 'lastYear',
};

/**
 * A new `PeriodKey` needs an entry both here and in `reportKeys`, or the type check fails. The
 * entry for `lastYear` exists for that reason, as `periodsOf` passes over it.
 */
const labels: Record<PeriodKey, [label: string, shortLabel: string]> = {
  d1: ['Past Day', '1D'],
  w1: ['Past Week', '1W'],
  m1: ['Past Month', '1M'],
  m3: ['Past 3 Months', '3M'],
  YTD: ['Year to Date', 'YTD'],
  y1: ['Past Year', '1Y'],
  all: ['All Time', 'ALL'],
  lastYear: ['Last Year', 'LAST YEAR'],
};

/**
 * Leaves last year out of the selectable periods only. The reports loop over `periodKeys`, so they
 * still contain its rows.
 */
const offered = periodKeys.filter((key) => key !== 'lastYear');

/** Names of the selectable periods in the untyped reports. */
export const offeredReportKeys = offered.map((key) => reportKeys[key]);

/** Change over each selectable period. */
export const periodsOf = (world: World, scope: Holding[]) =>
  offered.map((periodKey) => {
    const { percent: percentPerformance, dollars } = performanceOf(world, scope, periodKey);
    const [label, shortLabel] = labels[periodKey];
    return { periodKey, label, shortLabel, percentPerformance, dollarChangePerformance: dollars };
  });

const MOST_ROWS = 100;

/** Downsamples a long period to evenly spaced rows. Keeps the first and the last. */
const downsample = <T>(rows: T[]) => {
  if (rows.length <= MOST_ROWS) return rows;
  // The step exceeds 1 here, so rounding can't pick a row twice. With 250 rows it is 249 / 99,
  // about 2.52: place 1 takes row 3 and place 99 takes row 249, the last.
  const step = (rows.length - 1) / (MOST_ROWS - 1);
  return Array.from({ length: MOST_ROWS }, (_, place) => rows[Math.round(place * step)]!);
};

type Domain = 'positionValue' | 'changeDollars' | 'changePercent' | 'twrPercent';

/** Chart rows: with the plotted value, its baseline and the texts of the chart's header. */
const chartRows = (rows: Row[], domain: Domain, period: PeriodKey) => {
  // `percent` is renamed to `growth`, because the imported formatter `percent` is needed below.
  const points = downsample(rows).map(({ time, total, dollars, percent: growth, transfers }) => ({
    timestamp: new Date(time).toISOString(),
    positionValue: total,
    changeDollars: dollars,
    changePercent: roundFraction(growth),
    twrPercent: roundFraction(growth),
    netTransfers: transfers,
    time,
  }));
  // The baseline is the lowest value among the points that were kept, so a low that downsampling
  // dropped doesn't count. Without rows the minimum is Infinity, but then there is no point to
  // carry it.
  const y0 = Math.min(...points.map((point) => point[domain]));
  const isMoney = domain === 'positionValue' || domain === 'changeDollars';
  // `time` is taken out of each point after it has served for the date text. Points of the one-day
  // period show the time of day, because they would otherwise share a date.
  return points.map(({ time, ...point }) => ({
    ...point,
    y: point[domain],
    y0,
    dateValue: period === 'd1' ? shortTime(time) : longDate(time),
    primaryValue: isMoney ? exactDollars(point[domain]) : percent(point[domain]),
  }));
};

/**
 * Fixes the holdings once and computes rows only when a period is asked for.
 */
const reportOf = (world: World, accountId: string, strategy: string) => {
  const scope = holdingsOf(world, [accountId], [strategy]);
  return { scope, rows: (period: PeriodKey) => rowsOf(world, scope, period) };
};

/** Untyped report of one strategy. */
export const strategyReport = (world: World, accountId: string, strategy: string) => {
  const { scope, rows } = reportOf(world, accountId, strategy);
  return {
    strategyKey: strategy,
    value: totalOn(scope, today(world)),
    reports: Object.fromEntries(
      periodKeys.map((period) => [reportKeys[period], chartRows(rows(period), 'positionValue', period)]),
    ),
  };
};

/** Breaks the balance down into starting balance, net deposits and market change. */
const breakdown = (rows: Row[], period: PeriodKey) => {
  // Needs all rows of the period in order of time, since only the two ends are read. A single row
  // serves as both.
  const [first, last] = [rows[0], rows.at(-1)];
  if (!first || !last) return [];
  const sinceFirstDeposit = period === 'all';
  // Transfers are running totals. If they go from 1,000 to 1,500 dollars, a limited period shows
  // 500, while all time shows 1,500, so that the first deposit is included.
  const deposits = sinceFirstDeposit ? last.transfers : cents(last.transfers - first.transfers);
  // The starting balance is sent as finished text, but the deltas are sent as bare numbers in
  // strings. The return is a fraction, so 0.05 means 5%.
  return [
    ...(sinceFirstDeposit
      ? []
      : [{ format: 'PlainText', label: 'Starting balance', value: exactDollars(first.total) }]),
    { format: 'CurrencyDelta', label: 'Net deposits', value: String(deposits) },
    {
      format: 'CurrencyDelta',
      label: 'Market change',
      value: String(last.dollars),
      moreInfo: { title: 'Market change', description: 'What your investment gained or lost by its prices alone.' },
    },
    { format: 'PercentDelta', label: 'Return', value: String(roundFraction(last.percent)) },
  ];
};

const assumptions = {
  title: 'How this is calculated',
  description: `Returns are time-weighted: deposits and withdrawals do not change them. Cash earns ${percent(CASH_RATE)} a year.`,
};

/** Report for the universal chart. Optional fields are omitted, because a null makes the whole report invalid. */
export const chartReport = (world: World, accountId: string, strategy: string) => {
  const { rows } = reportOf(world, accountId, strategy);
  return {
    ...Object.fromEntries(
      periodKeys.map((period) => [
        reportKeys[period],
        {
          rows: chartRows(rows(period), 'positionValue', period),
          meta: { info: breakdown(rows(period), period), legalAssumptions: assumptions },
        },
      ]),
    ),
    meta: { legalAssumptions: assumptions },
  };
};

/** Rows by period for the typed charts. Their header shows the change below the value. */
const typedReport = (domain: Domain, rows: (period: PeriodKey) => Row[]) =>
  Object.fromEntries(
    periodKeys.map((period) => [
      period,
      chartRows(rows(period), domain, period).map((row) => ({
        ...row,
        // The chart's main value is already this percentage.
        secondaryValue: domain === 'twrPercent' ? null : percent(row.changePercent),
      })),
    ]),
  );

/** Return over a period. Equals the last value of the strategy's chart. */
export const strategyReturn = (world: World, strategy: string, period: PeriodKey) => {
  // Both ends depend on the world's clock, so the result changes as that clock moves on.
  const [first, last] = periodDays(world.now, period);
  // A price that rises from 100 to 110 gives about 0.1. Unlike the chart's percentages, this
  // fraction isn't rounded.
  return priceOf(strategy, last) / priceOf(strategy, first) - 1;
};

/**
 * Follows the price of the strategy itself, so no account is involved and deposits can't affect
 * it. The two callbacks supply prices for a whole day and for a part of one.
 */
export const strategyChart = (world: World, strategy: string, domain: Domain) =>
  typedReport(domain, (period) =>
    unitRows(
      world.now,
      period,
      (day) => priceOf(strategy, day),
      (day, part) => priceDuring(strategy, day, part),
    ),
  );

export const securityChart = (world: World, symbol: string) =>
  typedReport('positionValue', (period) =>
    unitRows(
      world.now,
      period,
      (day) => closeOf(symbol, day),
      (day, part) => closeDuring(symbol, day, part),
    ),
  );

/**
 * Uses the same day on which `strategyReport` values the holdings, so the text matches those
 * figures.
 */
export const asOfText = (world: World) => `As of ${longDate(closeTime(today(world)))}`;
