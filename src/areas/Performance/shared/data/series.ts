import type { PerformanceRow } from './performanceRow';
import { type ByPeriod, findOfferedPeriods, type PeriodKey } from './periods';

export type UniChartSeriesType = 'balance' | 'net_transfers' | 'previous_close';

export interface LineStyle {
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'butt' | 'round' | 'square';
  strokeLinejoin?: 'bevel' | 'miter' | 'round';
  strokeDasharray?: string | number;
}

/** One line of the universal chart. */
export interface UniChartSeries {
  type: UniChartSeriesType;
  name: string;
  /** Scrubbing follows this one. */
  isPrimary?: boolean;
  data: PerformanceRow[];
  /** Values that must fit into the height of the chart. */
  min?: number;
  max?: number;
  curve?: 'step';
  style: LineStyle;
}

interface SeriesColors {
  balance: string;
  netTransfers: string;
  previousClose: string;
}

export interface SeriesOptions {
  report?: ByPeriod<PerformanceRow> | null;
  selectedPeriod?: PeriodKey;
  seriesToInclude?: readonly UniChartSeriesType[];
}

const allSeries: readonly UniChartSeriesType[] = ['balance', 'net_transfers', 'previous_close'];

const extent = (values: number[]) =>
  values.length > 0 ? { min: Math.min(...values), max: Math.max(...values) } : { min: 0, max: 0 };

/** Lines of the chosen period, and all periods to choose from. */
export const makeSeries = (
  { report, selectedPeriod = 'all', seriesToInclude = allSeries }: SeriesOptions,
  colors: SeriesColors,
) => {
  const rows = report?.[selectedPeriod] ?? [];
  const drawn = rows.length < 2 ? [] : rows;
  const isDay = selectedPeriod === 'd1';
  const position = extent(rows.map((row) => row.positionValue));
  const transfers = extent(rows.map((row) => row.netTransfers));

  const series: UniChartSeries[] = [
    {
      type: 'balance',
      name: 'Balance',
      isPrimary: true,
      data: drawn.map((row) => ({ ...row, y: row.positionValue, y0: position.min })),
      // The balance keeps its scale when the net deposits are hidden.
      ...(!isDay &&
        rows.length > 0 && {
          min: Math.min(position.min, transfers.min),
          max: Math.max(position.max, transfers.max),
        }),
      style: { strokeWidth: 2, stroke: colors.balance, strokeLinecap: 'round', strokeLinejoin: 'bevel' },
    },
  ];
  if (!isDay && seriesToInclude.includes('net_transfers'))
    series.push({
      type: 'net_transfers',
      name: 'Net Deposits',
      data: drawn.map((row) => ({ ...row, y: row.netTransfers, y0: transfers.min })),
      curve: 'step',
      style: { strokeWidth: 2, strokeDasharray: 2, strokeLinejoin: 'bevel', stroke: colors.netTransfers },
    });
  const [first] = rows;
  if (isDay && first && seriesToInclude.includes('previous_close'))
    series.push({
      type: 'previous_close',
      name: 'Previous Close',
      data: rows.map(() => ({ ...first, y: first.positionValue, y0: position.min })),
      style: { strokeDasharray: '1,2', strokeWidth: 1, stroke: colors.previousClose, strokeLinecap: 'round' },
    });
  return { series, periodsToShow: findOfferedPeriods(report) };
};

/** The series that scrubbing follows. */
export const getPrimarySeries = (series: readonly UniChartSeries[]) =>
  series.find(({ isPrimary }) => isPrimary) ?? series[0];
