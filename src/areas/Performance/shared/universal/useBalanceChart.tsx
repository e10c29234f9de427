/*
 * Loads the report of a strategy and turns it into chart props, keeping the selected period as
 * state. The report's rows for the requested periods go through sanitizeSeries, which returns the
 * series and the periods to show. Scrubbing writes the row under the finger to the
 * PerformanceChartProvider, from which the date in the tooltip reads it; ending the scrub clears
 * it, so the latest row shows again.
 */
import { useMemo, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { Haptics } from '../../../../platform/haptics';
import type { PerformanceRow } from '../data/performanceRow';
import type { PeriodKey } from '../data/periods';
import type { UniChartSeriesType } from '../data/series';
import type { StrategyReport } from '../data/strategyReport';
import { useSanitizeSeries } from '../data/useSanitizeSeries';
import { useStrategyReport } from '../data/useStrategyReport';
import { useSetPerformanceRow } from '../performance/PerformanceChartProvider';
import { CurrentDate } from './currentRowParts';
import { useChartAnalytics } from './useChartAnalytics';

/**
 * ChartedPeriod is derived from these keys, so a new period needs an entry here before callers can
 * request it.
 */
const reportKeys = {
  d1: 'oneDay',
  m1: 'oneMonth',
  m3: 'threeMonths',
  YTD: 'yearToDate',
  y1: 'oneYear',
  all: 'all',
} as const satisfies Partial<Record<PeriodKey, keyof StrategyReport>>;

export type ChartedPeriod = keyof typeof reportKeys;

interface BalanceChartOptions {
  strategyKey: string;
  accountId: string;
  expanded: boolean;
  periods: readonly ChartedPeriod[];
  /**
   * Only the first render uses this; a later change doesn't move the selection.
   */
  initialPeriod?: PeriodKey;
  accentColor?: string;
  seriesToInclude?: readonly UniChartSeriesType[];
  onScrub?: () => void;
  onFinishScrub?: () => void;
}

/**
 * Props for a `UniChart` with the balance of a strategy. The component needs a `PerformanceChartProvider` above it.
 */
export const useBalanceChart = ({
  strategyKey,
  accountId,
  expanded,
  periods,
  initialPeriod = 'all',
  accentColor,
  seriesToInclude,
  onScrub,
  onFinishScrub,
}: BalanceChartOptions) => {
  const { report, loading, error, refetch } = useStrategyReport({ accountId, strategyKey });
  const { sanitizeSeries } = useSanitizeSeries();
  const { trackChartPeriodChange, trackChartScrubbingOnce, trackChartExpanded } = useChartAnalytics();
  const setRow = useSetPerformanceRow();
  const [currentPeriod, setPeriod] = useState(initialPeriod);

  // periods and seriesToInclude are compared by identity, so an array created inline by the caller
  // would repeat this work on each render. Until there is a report, rows and latestRow are
  // undefined.
  const { series, periodsToShow, latestRow } = useMemo(() => {
    const rows = report && Object.fromEntries(periods.map((period) => [period, report[reportKeys[period]].rows]));
    const options = { selectedPeriod: currentPeriod, seriesToInclude, primaryColor: accentColor };
    // A position bought at the last close has a single row: a balance, but no line yet.
    return { ...sanitizeSeries({ report: rows, ...options }), latestRow: rows?.[currentPeriod]?.at(-1) };
  }, [report, periods, currentPeriod, seriesToInclude, accentColor, sanitizeSeries]);

  const chart = {
    series,
    currentPeriod,
    periodOptions: periodsToShow,
    accentColor,
    // Keep the previous data when a later load fails.
    onRetry: error && !loading && !report ? () => void logFailure(refetch(), 'A chart could not be loaded') : undefined,
    tooltipText: <CurrentDate latestRow={latestRow} />,
    onSelectPeriod: (period: PeriodKey) => {
      trackChartPeriodChange({ strategyKey, period, expanded });
      setPeriod(period);
    },
    // Called with the row of the scrubbed point. The event is sent for the first one only, while
    // the shared row and the haptic tap follow each call.
    onScrub: (row: PerformanceRow) => {
      trackChartScrubbingOnce({ strategyKey, expanded });
      setRow(row);
      Haptics.tapLight();
      onScrub?.();
    },
    onFinishScrub: () => {
      setRow(undefined);
      onFinishScrub?.();
    },
  };
  // trackChartExpanded is handed out because this hook doesn't itself know when the user expands
  // the chart.
  return { chart, report, latestRow, trackChartExpanded };
};
