import { dateText } from '../data/dateText';
import type { PerformanceRow } from '../data/performanceRow';
import { usePerformanceRow } from '../performance/PerformanceChartProvider';
import { type TotalBalanceHeaderProps, UniChartLoadingHeader, UniChartTotalBalanceHeader } from './UniChartHeader';

// Parts that re-render for each point under the finger, without the chart around them.

interface Latest {
  /** Shown unless the chart is scrubbed. */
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
