import {
  type UiHoldingScreenChartFieldsFragment,
  useStrategyHoldingPerformanceChartDataQuery,
} from '../../../../graphql/generated/operations';
import { PerformanceChart, type PerformanceReport } from '../../../Performance/shared/performance/PerformanceChart';
import { PerformanceChartProvider } from '../../../Performance/shared/performance/PerformanceChartProvider';
import { PerformanceHeader } from '../../../Performance/shared/performance/PerformanceHeader';

type Section = UiHoldingScreenChartFieldsFragment;

/** How the price of a holding did. */
export const UiHoldingScreenChart = ({ section: { symbol, chartColor } }: { section: Section }) => {
  const { data } = useStrategyHoldingPerformanceChartDataQuery({
    variables: { symbol: symbol ?? '' },
    fetchPolicy: 'cache-and-network',
  });
  // The service makes these rows for the chart: none of them lacks anything.
  const report = data?.strategyHoldingPerformanceChartData?.report as PerformanceReport | null | undefined;
  return (
    <PerformanceChartProvider>
      <PerformanceHeader />
      <PerformanceChart color={chartColor} report={report} privacy={!data} defaultPeriod="y1" />
    </PerformanceChartProvider>
  );
};
