/*
 * Draws the balance of the strategy inline and opens a separate screen when the chart is expanded.
 * useBalanceChart supplies the chart props, the report and the latest row; scrubbing is reported
 * to the context around the section. Below the chart come the date of the figures and, if the
 * report has them, the legal assumptions.
 */
import { View } from 'react-native';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { getColorProps } from '../../../design/server/uiColor';
import type { UiStrategySectionPerformanceFieldsFragment } from '../../../graphql/generated/operations';
import { useChartScrubbing } from '../../Performance/shared/performance/ChartScrubbingContext';
import { PerformanceChartProvider } from '../../Performance/shared/performance/PerformanceChartProvider';
import { CurrentBalanceHeader } from '../../Performance/shared/universal/currentRowParts';
import { PressableInfo } from '../../Performance/shared/universal/PressableInfo';
import { UniChart } from '../../Performance/shared/universal/UniChart';
import { type ChartedPeriod, useBalanceChart } from '../../Performance/shared/universal/useBalanceChart';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';

type UniChartSectionProps = Pick<
  UiStrategySectionPerformanceFieldsFragment,
  'chartColor' | 'domain' | 'periodsToShow' | 'meta'
>;

/**
 * These constants live outside the component, so they keep their identity between renders. The
 * inline chart has this fixed set of periods; the periodsToShow of the section is used for the
 * expanded screen.
 */
const periods: ChartedPeriod[] = ['d1', 'm1', 'm3', 'YTD', 'all'];
const seriesToInclude = ['balance'] as const;
const geometryOverrides = { containerPaddingHorizontal: 20 };

/**
 * Separate from the exported component because a component can't read a context from a provider
 * that it renders itself.
 */
const Section = ({ chartColor, domain, periodsToShow, meta }: UniChartSectionProps) => {
  const dispatch = useDispatch();
  const { strategyKey, accountId, displayName } = useStrategyScreenContext();
  const { mode } = useTheme();
  const setScrubbing = useChartScrubbing();
  const { chart, report, latestRow, trackChartExpanded } = useBalanceChart({
    strategyKey,
    accountId,
    expanded: false,
    periods,
    seriesToInclude,
    accentColor: chartColor ? getColorProps(chartColor, mode) : undefined,
    // Both callbacks are needed: without the second, the context would still report scrubbing
    // after the gesture has ended.
    onScrub: () => setScrubbing(true),
    onFinishScrub: () => setScrubbing(false),
  });
  const netTransfersDescription = meta?.netTransfersDescription ?? '';
  // Takes the place of the chart's own expansion, which is why expanded is false above. The
  // current period goes along so that the new screen can start where the investor was. The color
  // is passed as the service sent it, not resolved for the theme mode as in the inline chart. Null
  // fields become undefined, as the optional route parameters expect.
  const expand = () => {
    trackChartExpanded({ strategyKey });
    dispatch(
      goto('Strategy/ExpandedChart', {
        strategyKey,
        accountId,
        periodsToShow: periodsToShow ?? undefined,
        domain: domain ?? undefined,
        navigationTitle: displayName,
        accentColor: chartColor ?? undefined,
        initialPeriod: chart.currentPeriod,
        netTransfersDescription,
      }),
    );
  };
  // The report is undefined until it has loaded, and the link stays hidden until then.
  const assumptions = report?.meta.legalAssumptions;
  return (
    <>
      <UniChart
        {...chart}
        geometryOverrides={geometryOverrides}
        customExpand={expand}
        header={({ expanded }) => (
          <CurrentBalanceHeader
            latestRow={latestRow}
            expanded={expanded}
            netTransfersDescription={netTransfersDescription}
            strategyKey={strategyKey}
          />
        )}
      />
      <Row.SpaceBetween style={{ paddingHorizontal: 20, paddingTop: 8 }}>
        <VelorText.Caption color="text.tertiary">{meta?.asOfDateString}</VelorText.Caption>
        <View>
          {assumptions && (
            <PressableInfo info={assumptions} showIcon={false}>
              <VelorText.Caption color="text.tertiary">
                <VelorUnderline vdlColor="text.tertiary">View Assumptions</VelorUnderline>
              </VelorText.Caption>
            </PressableInfo>
          )}
        </View>
      </Row.SpaceBetween>
    </>
  );
};

/** Balance of a strategy, in a chart that can expand to the full screen. */
export const UiStrategySectionUniChart = (props: UniChartSectionProps) => (
  <PerformanceChartProvider>
    <Section {...props} />
  </PerformanceChartProvider>
);
