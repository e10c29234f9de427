import { format } from 'date-fns/format';

import { readDate } from '../../../../core/format/readDate';
import type { PerformanceChartDomain } from '../../../../graphql/generated/schema';
import { formatByPattern } from './formatByPattern';
import type { PerformanceRow } from './performanceRow';
import type { PeriodKey } from './periods';

/** Long periods are reduced to this number of rows plus one. */
const PERFORMANCE_CHART_SAMPLE_SIZE = 100;

const DOLLAR_PERFORMANCE_FORMAT = '$0,00.00';
const PERCENT_PERFORMANCE_FORMAT = '%0,00.00';

/** Row as the service sends it, before the plotted value and the texts are added. */
export type RawPerformanceRow = Pick<PerformanceRow, 'timestamp'> &
  Partial<Record<'positionValue' | 'changeDollars' | 'changePercent' | 'twrPercent' | 'netTransfers', number | null>>;

export type RawPerformanceReport = Partial<Record<string, RawPerformanceRow[] | null>>;

const periods = [
  { key: 'd1', reportKey: 'oneDay' },
  { key: 'w1', reportKey: 'oneWeek' },
  { key: 'm1', reportKey: 'oneMonth', isLong: true },
  { key: 'm3', reportKey: 'threeMonths', isLong: true },
  { key: 'YTD', reportKey: 'yearToDate', isLong: true },
  { key: 'lastYear', reportKey: 'lastYear', isLong: true },
  { key: 'y1', reportKey: 'oneYear', isLong: true },
  { key: 'all', reportKey: 'all', isLong: true },
] as const satisfies { key: PeriodKey; reportKey: string; isLong?: boolean }[];

/** Picks `steps` + 1 evenly spaced entries, including the first and the last. */
export const sampleEvenlySpaced = <Entry>(list: Entry[], steps: number): Entry[] =>
  list.length <= steps + 1
    ? list
    : Array.from({ length: steps + 1 }, (_, step) => list[Math.ceil(((list.length - 1) * step) / steps)] as Entry);

const isDollars = (domain?: PerformanceChartDomain | null) => domain === 'positionValue' || domain === 'changeDollars';

export const sanitizeAccountStrategyPerformanceRows = (
  raw: RawPerformanceRow[] | null | undefined,
  domain?: PerformanceChartDomain | null,
): PerformanceRow[] => {
  if (!raw?.length) return [];
  // Before the first deposit the position was empty.
  const rows = domain === 'positionValue' && raw[0]?.positionValue === 0 ? raw.slice(1) : raw;
  const plotted = rows.map((row) => (domain ? row[domain] : row.twrPercent));
  const numbers = plotted.filter((value) => typeof value === 'number');
  const y0 = numbers.length > 0 ? Math.min(...numbers) : 0;
  return rows.map((row, index) => {
    const value = plotted[index];
    const y = value ?? row.twrPercent ?? 0;
    const showsDollars = isDollars(domain) && typeof value === 'number';
    return {
      ...row,
      __typename: 'PerformanceRow',
      positionValue: row.positionValue ?? 0,
      changeDollars: row.changeDollars ?? 0,
      changePercent: row.changePercent ?? 0,
      twrPercent: row.twrPercent ?? 0,
      netTransfers: row.netTransfers ?? 0,
      y,
      y0,
      dateValue: format(readDate(row.timestamp), 'MMMM, d yyyy'),
      primaryValue: formatByPattern(y, showsDollars ? DOLLAR_PERFORMANCE_FORMAT : PERCENT_PERFORMANCE_FORMAT),
    };
  });
};

/** Converts the untyped report of a strategy into rows for a chart. */
export const sanitizeAccountStrategyPerformanceReport = (
  report: RawPerformanceReport | null | undefined,
  domain?: PerformanceChartDomain | null,
) =>
  report &&
  (Object.fromEntries(
    periods.map(({ key, reportKey, ...period }) => {
      const rows = report[reportKey] ?? [];
      const kept = 'isLong' in period ? sampleEvenlySpaced(rows, PERFORMANCE_CHART_SAMPLE_SIZE) : rows;
      return [key, sanitizeAccountStrategyPerformanceRows(kept, domain)];
    }),
  ) as Record<(typeof periods)[number]['key'], PerformanceRow[]>);
