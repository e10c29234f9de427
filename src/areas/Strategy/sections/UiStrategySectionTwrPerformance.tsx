/*
 * Charts the performance of the strategy itself, so the query takes no account and the footer is
 * marked as not funded. The inner component loads the report and passes it to the shared header,
 * chart and footer, and the exported one wraps it in the provider whose state they share.
 */
import { Spacer } from '../../../design/foundations/layout/Spacer';
import {
  type UiStrategySectionTwrPerformanceFieldsFragment,
  useStrategyPerformanceQuery,
} from '../../../graphql/generated/operations';
import { PerformanceChart, type PerformanceReport } from '../../Performance/shared/performance/PerformanceChart';
import { PerformanceChartProvider } from '../../Performance/shared/performance/PerformanceChartProvider';
import { PerformanceFooter } from '../../Performance/shared/performance/PerformanceFooter';
import { PerformanceFooterSpace } from '../../Performance/shared/performance/PerformanceFooterSpace';
import { PerformanceHeader } from '../../Performance/shared/performance/PerformanceHeader';
import SectionTitleRow from '../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';

type Section = UiStrategySectionTwrPerformanceFieldsFragment;

const TwrPerformance = ({ title, subtitle, showPercent, chartColor, footerLink }: Section) => {
  const { strategyKey } = useStrategyScreenContext();
  // A missing showPercent is sent as false. The header gets the opposite value, so it has a change
  // by default and none when the chart shows percentages.
  const { data, loading } = useStrategyPerformanceQuery({
    variables: { strategyKey, showPercent: showPercent ?? false },
    fetchPolicy: 'cache-and-network',
  });
  const { meta, report } = data?.strategyPerformance ?? {};
  // The service sends complete rows here, although the schema allows null.
  const rows = report as PerformanceReport | null | undefined;
  // Depends on data and not on loading, so cached figures keep their footer during a refresh. A
  // request that fails without cached data leaves the privacy chart and the placeholder in place.
  const privacy = !data;
  return (
    <>
      <SectionTitleRow title={title} subtitle={subtitle} />
      <Spacer.V spacing={4} />
      <PerformanceHeader tooltipAction={meta?.tooltipAction} hasChange={!showPercent} />
      <PerformanceChart color={chartColor} report={rows} privacy={privacy} isLoading={loading} />
      {privacy ? (
        <PerformanceFooterSpace />
      ) : (
        <PerformanceFooter
          asOfDateString={meta?.asOfDateString}
          footerLink={footerLink}
          strategyKey={strategyKey}
          funded={false}
        />
      )}
    </>
  );
};

/** Performance of the strategy itself, the same for all investors. */
export const UiStrategySectionTwrPerformance = ({ section }: { section: Section }) => (
  <PerformanceChartProvider>
    <TwrPerformance {...section} />
  </PerformanceChartProvider>
);
