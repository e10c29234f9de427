import {
  type UiHoldingScreenChartFieldsFragment,
  useStrategyHoldingPerformanceChartDataQuery,
} from '../../../../graphql/generated/operations';
import { PerformanceChart, type PerformanceReport } from '../../../Performance/shared/performance/PerformanceChart';
import { PerformanceChartProvider } from '../../../Performance/shared/performance/PerformanceChartProvider';
import { PerformanceHeader } from '../../../Performance/shared/performance/PerformanceHeader';

type Section = UiHoldingScreenChartFieldsFragment;

/** Price chart of a holding. */
export const UiHoldingScreenChart = ({ section: { symbol, chartColor } }: { section: Section }) => {
  const { data, loading } = useStrategyHoldingPerformanceChartDataQuery({
    variables: { symbol: symbol ?? '' },
    fetchPolicy: 'cache-and-network',
  });
  // The service sends complete rows here, although the schema allows null.
  const report = data?.strategyHoldingPerformanceChartData?.report as PerformanceReport | null | undefined;
  return (
    <PerformanceChartProvider>
      <PerformanceHeader hasChange />
      <PerformanceChart color={chartColor} report={report} privacy={!data} isLoading={loading} defaultPeriod="y1" />
    </PerformanceChartProvider>
  );
};
