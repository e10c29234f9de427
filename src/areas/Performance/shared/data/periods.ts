/** In the order in which they are offered. */
const offeredPeriods = ['d1', 'w1', 'm1', 'm3', 'YTD', 'y1', 'y3', 'y5', 'all'] as const;

/** The last calendar year may stand in a report, but is never offered. */
export type PeriodKey = (typeof offeredPeriods)[number] | 'lastYear';

export const periodLabels: Record<PeriodKey, string> = {
  d1: '1D',
  w1: '1W',
  m1: '1M',
  m3: '3M',
  YTD: 'YTD',
  y1: '1Y',
  y3: '3Y',
  y5: '5Y',
  all: 'ALL',
  lastYear: 'LAST YEAR',
};

const dateFormats: Partial<Record<PeriodKey, string>> = {
  d1: 'hh:mm A',
  w1: 'DD hh:mm A',
  m1: 'MM/DD',
  y1: 'MM/DD',
  y5: 'MM/DD',
};

/** Date format for the points of a period. `date-fns` needs D, Y and A in lower case. */
export const getDateFormat = (period: PeriodKey) => dateFormats[period] ?? 'MM/DD/YY';

/** Rows by period. GraphQL data also contains `__typename`. */
export type ByPeriod<Row> = { __typename?: string } & Partial<Record<PeriodKey, readonly Row[] | null>>;

/** The periods that hold rows, in the order of the report. */
export const findExistingPeriods = (report?: ByPeriod<unknown> | null) =>
  (Object.keys(report ?? {}) as (keyof ByPeriod<unknown>)[]).filter(
    (key): key is PeriodKey => key !== '__typename' && Boolean(report?.[key]?.length),
  );

/** The periods to choose from. */
export const findOfferedPeriods = (report?: ByPeriod<unknown> | null) => {
  const existing = findExistingPeriods(report);
  return offeredPeriods.filter((period) => existing.includes(period));
};
