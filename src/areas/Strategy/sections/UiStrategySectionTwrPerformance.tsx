import { Spacer } from '../../../design/foundations/layout/Spacer';
import {
  type UiStrategySectionTwrPerformanceFieldsFragment,
  useStrategyPerformanceQuery,
} from '../../../graphql/generated/operations';
import { PerformanceChart, type PerformanceReport } from '../../Performance/shared/performance/PerformanceChart';
import { PerformanceChartProvider } from '../../Performance/shared/performance/PerformanceChartProvider';
import { PerformanceFooter } from '../../Performance/shared/performance/PerformanceFooter';
import { PerformanceHeader } from '../../Performance/shared/performance/PerformanceHeader';
import SectionTitleRow from '../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';

type Section = UiStrategySectionTwrPerformanceFieldsFragment;

const TwrPerformance = ({ title, subtitle, showPercent, chartColor, footerLink }: Section) => {
  const { strategyKey } = useStrategyScreenContext();
  const { data } = useStrategyPerformanceQuery({
    variables: { strategyKey, showPercent: showPercent ?? false },
    fetchPolicy: 'cache-and-network',
  });
  const { meta, report } = data?.strategyPerformance ?? {};
  // The service makes these rows for the chart: none of them lacks anything.
  const rows = report as PerformanceReport | null | undefined;
  const privacy = !data;
  return (
    <>
      <SectionTitleRow title={title} subtitle={subtitle} />
      <Spacer.V spacing={4} />
      <PerformanceHeader tooltipAction={meta?.tooltipAction} />
      <PerformanceChart color={chartColor} report={rows} privacy={privacy} />
      {!privacy && (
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

/** How a strategy did, for everybody who holds it. */
export const UiStrategySectionTwrPerformance = ({ section }: { section: Section }) => (
  <PerformanceChartProvider>
    <TwrPerformance {...section} />
  </PerformanceChartProvider>
);
