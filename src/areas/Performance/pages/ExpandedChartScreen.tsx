import { View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { getColorProps } from '../../../design/server/uiColor';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { dateText } from '../shared/data/dateText';
import { PerformanceChartProvider } from '../shared/performance/PerformanceChartProvider';
import { CurrentBalanceHeader } from '../shared/universal/currentRowParts';
import { UniChart } from '../shared/universal/UniChart';
import { UniChartPerformanceSeriesLegend } from '../shared/universal/UniChartSeriesLegend';
import { type ChartedPeriod, useBalanceChart } from '../shared/universal/useBalanceChart';

const periods: ChartedPeriod[] = ['d1', 'm1', 'm3', 'YTD', 'y1', 'all'];

const ExpandedChart = ({ navigation }: ScreenProps<'Strategy/ExpandedChart'>) => {
  const { mode } = useTheme();
  const color = navigation.getParam('accentColor');
  const strategyKey = navigation.getParam('strategyKey') ?? '';
  const netTransfersDescription = navigation.getParam('netTransfersDescription');
  const { chart, report, latestRow } = useBalanceChart({
    strategyKey,
    accountId: navigation.getParam('accountId') ?? '',
    expanded: true,
    periods,
    initialPeriod: navigation.getParam('initialPeriod'),
    accentColor: color && getColorProps(color, mode),
  });
  const { series } = chart;
  const first = series[0]?.data[0];
  return (
    <UniChart
      {...chart}
      initialExpanded
      dismissStyle="go_back"
      expandedNavigationTitle={navigation.getParam('navigationTitle')}
      header={({ expanded }) => (
        <CurrentBalanceHeader
          latestRow={latestRow}
          expanded={expanded}
          series={series}
          periodMeta={report?.all.meta}
          netTransfersDescription={netTransfersDescription ?? ''}
          strategyKey={strategyKey}
        />
      )}
      legend={
        <UniChartPerformanceSeriesLegend
          series={series}
          netTransfersDescription={netTransfersDescription}
          strategyKey={strategyKey}
        />
      }
      startDateText={first && dateText(first.timestamp, 'MMM yyyy')}
    />
  );
};

export const ExpandedChartScreen = (props: ScreenProps<'Strategy/ExpandedChart'>) => (
  <View style={{ flex: 1, backgroundColor: useColor('surface.background') }}>
    <PerformanceChartProvider>
      <ExpandedChart {...props} />
    </PerformanceChartProvider>
  </View>
);
