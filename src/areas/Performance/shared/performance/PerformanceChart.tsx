import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { type ByMode, getColorProps } from '../../../../design/server/uiColor';
import { LabelledImage } from '../../../../design/widgets/basics/LabelledImage';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Haptics } from '../../../../platform/haptics';
import { describeCourse } from '../data/describeCourse';
import type { PerformanceRow } from '../data/performanceRow';
import { type ByPeriod, findOfferedPeriods, periodLabels, type PeriodKey } from '../data/periods';
import { useChartScrubbing } from './ChartScrubbingContext';
import { LineChart, type LineChartSeries } from './LineChart';
import { useSetPerformanceRow } from './PerformanceChartProvider';
import { PerformancePeriodSelector } from './PerformancePeriodSelector';
import { PrivacyChart } from './PrivacyChart';

export type PerformanceReport = ByPeriod<PerformanceRow>;

interface PerformanceChartProps {
  report?: PerformanceReport | null;
  /** Placeholder for missing figures. */
  privacy: boolean;
  /** Leaves out the placeholder's caption: nothing is hidden, only late. */
  isLoading?: boolean;
  color?: ByMode<string> | null;
  strategyKey?: string;
  defaultPeriod?: PeriodKey;
}

const gutter = 20;
const noRows: PerformanceRow[] = [];
const levelLine = { strokeDasharray: '5,5', strokeWidth: 1 };

/** The first row of a day is the close before it. */
const getSeries = (report: PerformanceReport | null | undefined, period: PeriodKey): LineChartSeries[] => {
  const rows = report?.[period] ?? noRows;
  const [close] = rows;
  const isDay = period === 'd1';
  const drawn = rows.length < 2 ? noRows : isDay ? rows.slice(1) : rows;
  return [
    { data: drawn, useGradient: true },
    {
      data: isDay && close ? rows.map((row) => ({ ...row, y: close.y })) : noRows,
      useGradient: false,
      style: levelLine,
    },
  ];
};

/** Performance of a position over a period. The header shows the row under the finger. */
export const PerformanceChart = ({
  report,
  privacy,
  isLoading,
  color,
  strategyKey,
  defaultPeriod = 'all',
}: PerformanceChartProps) => {
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const { mode } = useTheme();
  const ownColor = useColorSetting_DEPRECATED('Chart.primary');
  const trackEvent = useTrackEvent();
  const setScrubbing = useChartScrubbing();
  const setRow = useSetPerformanceRow();
  const [period, setPeriod] = useState(defaultPeriod);

  useEffect(() => {
    if (strategyKey) void trackEvent('strategy-report-period-select', { period, strategyKey });
    else void trackEvent('holding-report-period-select', { period });
  }, [trackEvent, period, strategyKey]);

  const series = useMemo(() => getSeries(report, period), [report, period]);
  const offered = useMemo(() => findOfferedPeriods(report), [report]);
  // A position bought at the last close has a single row: a value, but no line yet.
  const latest = report?.[period]?.at(-1);
  useLayoutEffect(() => setRow(latest), [setRow, latest]);

  const drawing = {
    primaryColor: (color && getColorProps(color, mode)) || ownColor,
    width: windowWidth - 2 * gutter,
    height: 0.18 * windowHeight,
  };
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        {privacy ? (
          <PrivacyChart {...drawing} caption={isLoading ? undefined : "You're in privacy mode"} />
        ) : (
          <LabelledImage text={describeCourse(period, report?.[period] ?? noRows)}>
            <LineChart
              {...drawing}
              series={series}
              disableGradient
              onActivate={([row]) => {
                setScrubbing(true);
                setRow(row ?? latest);
                Haptics.tapLight();
              }}
              onDeactivate={() => {
                setScrubbing(false);
                setRow(latest);
              }}
            />
          </LabelledImage>
        )}
      </VelorPadded>
      {!report && <View style={styles.noPeriods} />}
      {offered.length > 0 && (
        <>
          <Spacer.V spacing={8} />
          <PerformancePeriodSelector
            periods={offered}
            selectedPeriod={period}
            onPeriodSelect={setPeriod}
            labelMap={periodLabels}
          />
        </>
      )}
    </>
  );
};

// As high as the periods with the space above them.
const styles = StyleSheet.create({ noPeriods: { height: 64 } });
