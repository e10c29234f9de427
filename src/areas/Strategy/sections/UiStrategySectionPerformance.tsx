/*
 * Shows the investor's performance in a strategy, in one of two charts that a feature flag
 * selects. On the older path, useReport fetches the reports of the account, picks the one for this
 * strategy and cuts it down to the selected periods. The result is sanitized for the chart, while
 * the unsanitized rows supply the latest figures below it. Without a report the chart is put in
 * its privacy state and a placeholder keeps the space of the footer.
 */
import { useMemo } from 'react';

import { CHARTING_UX_EXPANDABLE_CHART } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import {
  type UiStrategySectionPerformanceFieldsFragment,
  useStrategyReports2Query,
} from '../../../graphql/generated/operations';
import { ownValue } from '../../../utils/json';
import {
  type RawPerformanceReport,
  sanitizeAccountStrategyPerformanceReport,
} from '../../Performance/shared/data/sanitizeReport';
import { PerformanceChart } from '../../Performance/shared/performance/PerformanceChart';
import { PerformanceChartProvider } from '../../Performance/shared/performance/PerformanceChartProvider';
import { PerformanceFooter } from '../../Performance/shared/performance/PerformanceFooter';
import { PerformanceFooterSpace } from '../../Performance/shared/performance/PerformanceFooterSpace';
import { PerformanceHeader } from '../../Performance/shared/performance/PerformanceHeader';
import { PerformanceInfo } from '../../Performance/shared/performance/PerformanceInfo';
import SectionTitleRow from '../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';
import { UiStrategySectionUniChart } from './UiStrategySectionUniChart';

type Section = UiStrategySectionPerformanceFieldsFragment;

type StrategyReports = { strategyKey: string; reports?: RawPerformanceReport | null }[];

/** Report of the strategy, limited to the periods that the service selects. `raw` is undefined without a report. */
const useReport = (periodsToShow: Section['periodsToShow']) => {
  const { strategyKey, accountId } = useStrategyScreenContext();
  // The cache may be older than the last close, but is still shown when the request fails.
  const { data, loading } = useStrategyReports2Query({ variables: { accountId }, fetchPolicy: 'cache-and-network' });
  // The query returns the reports of the whole account, so the strategy is looked up here. The
  // memo keeps the result stable between renders, which the memo around the sanitized report
  // relies on.
  const raw = useMemo(() => {
    const strategies: StrategyReports = data?.strategyReports2 ?? [];
    const reports = strategies.find((strategy) => strategy.strategyKey === strategyKey)?.reports;
    if (!reports) return undefined;
    // Null periods and periods without rows drop out. For example, ['d1', null, 'm1'] with rows
    // for d1 alone gives { d1: rows }. If no period is left the result is an empty object, which
    // still counts as a report.
    const shown = (periodsToShow ?? []).flatMap((period) => {
      const rows = period && ownValue(reports, period);
      return period && rows ? [[period, rows] as const] : [];
    });
    return Object.fromEntries(shown) as RawPerformanceReport;
  }, [data, strategyKey, periodsToShow]);
  // A refresh behind cached data doesn't count as loading, so the chart stays visible meanwhile.
  return { raw, isLoading: loading && !data };
};

const PerformanceSection = ({ title, showInfo, chartColor, domain, footerLink, periodsToShow, meta }: Section) => {
  const { strategyKey } = useStrategyScreenContext();
  const { raw, isLoading } = useReport(periodsToShow);
  const report = useMemo(() => sanitizeAccountStrategyPerformanceReport(raw, domain), [raw, domain]);
  // The newest figures are taken from the last row of the 'all' period. They are undefined if that
  // period isn't among those selected.
  const latest = raw?.all?.at(-1);
  return (
    <>
      <SectionTitleRow title={title} />
      <Spacer.V spacing={4} />
      <PerformanceHeader tooltipAction={meta?.tooltipAction} />
      <PerformanceChart
        strategyKey={strategyKey}
        color={chartColor}
        report={report}
        privacy={!raw}
        isLoading={isLoading}
      />
      {raw ? (
        <PerformanceFooter
          asOfDateString={meta?.asOfDateString}
          footerLink={footerLink}
          domain={domain}
          strategyKey={strategyKey}
          funded
        />
      ) : (
        <PerformanceFooterSpace />
      )}
      {showInfo && (
        <>
          <Spacer.V spacing={6} />
          <PerformanceInfo
            strategyPositionValue={latest?.positionValue}
            accountValue={meta?.accountValue}
            totalProfit={latest?.changeDollars}
            totalPercentReturn={latest?.changePercent}
            netTransfers={meta?.netTransfers}
          />
        </>
      )}
    </>
  );
};

/**
 * The provider has to be above PerformanceSection, so that the header, chart and footer inside it
 * share one chart state.
 */
const OlderSection = (section: Section) => (
  <PerformanceChartProvider>
    <PerformanceSection {...section} />
  </PerformanceChartProvider>
);

/** Performance of the investor's money in a strategy. */
export const UiStrategySectionPerformance = (section: Section) => {
  // The older chart is used unless the flag is on. Each chart is a component of its own, so the
  // reports query of the older one doesn't run while the other is shown.
  const isExpandable = useFeatureFlag(CHARTING_UX_EXPANDABLE_CHART, false);
  return isExpandable ? <UiStrategySectionUniChart {...section} /> : <OlderSection {...section} />;
};
