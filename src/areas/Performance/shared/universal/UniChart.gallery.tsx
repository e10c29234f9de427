import { type PropsWithChildren, useMemo, useState } from 'react';
import { View } from 'react-native';

import type { PerformanceRow } from '../data/performanceRow';
import type { PeriodKey } from '../data/periods';
import { useSanitizeSeries } from '../data/useSanitizeSeries';
import { PerformanceChartProvider, useSetPerformanceRow } from '../performance/PerformanceChartProvider';
import { CurrentBalanceHeader, CurrentDate } from './currentRowParts';
import { UniChart, type UniChartProps } from './UniChart';
import { UniChartPerformanceSeriesLegend } from './UniChartSeriesLegend';

const DAY = 86_400_000;

/** Sample balance with deposits and a changing market. */
const makeRows = (count: number, scale: number): PerformanceRow[] =>
  Array.from({ length: count }, (_, day) => {
    const netTransfers = scale * (1000 + 500 * Math.floor(day / 20));
    const changePercent = day / 500 + Math.sin(day / 5) / 20;
    const positionValue = netTransfers * (1 + changePercent);
    return {
      timestamp: new Date(Date.UTC(2026, 0, 5, 21) + day * DAY).toISOString(),
      positionValue,
      changeDollars: positionValue - netTransfers,
      changePercent,
      twrPercent: changePercent,
      netTransfers,
      y: positionValue,
      y0: 0,
      dateValue: '',
      primaryValue: `$${positionValue.toFixed(2).replace(/\d(?=(\d{3})+\.)/g, '$&,')}`,
    };
  });

const Chart = ({ scale = 1, ...chart }: { scale?: number } & Partial<UniChartProps>) => {
  const { sanitizeSeries } = useSanitizeSeries();
  const setRow = useSetPerformanceRow();
  const [currentPeriod, setPeriod] = useState<PeriodKey>('all');
  const { series, periodsToShow } = useMemo(() => {
    const report = {
      d1: makeRows(24, scale),
      m1: makeRows(22, scale),
      m3: makeRows(65, scale),
      all: makeRows(90, scale),
    };
    return sanitizeSeries({ report, selectedPeriod: currentPeriod });
  }, [scale, currentPeriod, sanitizeSeries]);
  const latestRow = series[0]?.data.at(-1);
  const texts = { strategyKey: 'corestone', netTransfersDescription: 'What you paid in, less what you took out.' };
  return (
    <UniChart
      series={series}
      currentPeriod={currentPeriod}
      periodOptions={periodsToShow}
      onSelectPeriod={setPeriod}
      onScrub={setRow}
      onFinishScrub={() => setRow(undefined)}
      tooltipText={<CurrentDate latestRow={latestRow} />}
      header={({ expanded }) => (
        <CurrentBalanceHeader latestRow={latestRow} expanded={expanded} series={series} {...texts} />
      )}
      legend={<UniChartPerformanceSeriesLegend series={series} {...texts} />}
      expandedNavigationTitle="Corestone"
      startDateText="Jan 2026"
      {...chart}
    />
  );
};

/** The chart is as wide as the window, the gallery's page is not. */
const Page = ({ children }: PropsWithChildren) => (
  <View style={{ marginHorizontal: -20 }}>
    <PerformanceChartProvider>{children}</PerformanceChartProvider>
  </View>
);

const viewOptions = [
  { type: 'balance', title: 'Balance', description: 'What your investments are worth' },
  { type: 'return', title: 'Return', description: 'How they did, whatever you paid in' },
];

export const examples = {
  ExpandsInPlace: () => (
    <Page>
      <Chart />
    </Page>
  ),
  MillionsWithViews: () => (
    <Page>
      <Chart scale={10_000} initialExpanded viewOptions={viewOptions} />
    </Page>
  ),
  Loading: () => (
    <Page>
      <UniChart
        series={[]}
        periodOptions={[]}
        onSelectPeriod={() => {}}
        header={<CurrentBalanceHeader expanded={false} strategyKey="" netTransfersDescription="" />}
      />
    </Page>
  ),
};
