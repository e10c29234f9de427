import { usePerformanceRow } from '../performance/PerformanceChartProvider';
import type { PerformanceRow } from '../data/performanceRow';
import { dateText } from '../data/dateText';
import { type TotalBalanceHeaderProps, UniChartLoadingHeader, UniChartTotalBalanceHeader } from './UniChartHeader';

// Drawn anew for each point under the finger, while the chart around them stands still.

interface Latest {
  /** What shows while nobody scrubs. */
  latestRow?: PerformanceRow;
}

const useShownRow = (latestRow?: PerformanceRow) => usePerformanceRow() ?? latestRow;

export const CurrentBalanceHeader = ({
  latestRow,
  ...header
}: Latest & Omit<TotalBalanceHeaderProps, 'performanceRow'>) => {
  const row = useShownRow(latestRow);
  if (!row) return <UniChartLoadingHeader expanded={header.expanded} />;
  return <UniChartTotalBalanceHeader {...header} performanceRow={row} />;
};

export const CurrentDate = ({ latestRow }: Latest) => {
  const row = useShownRow(latestRow);
  return row ? dateText(row.timestamp, 'MMM d yyyy') : null;
};
