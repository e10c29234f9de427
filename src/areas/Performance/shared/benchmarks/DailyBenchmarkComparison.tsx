import { memo } from 'react';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { useRegisterRefreshableComponent } from '../../../../design/widgets/page/refreshContext';
import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import BenchmarkComparisonBase from './BenchmarkComparisonBase';

export const DailyBenchmarkComparisonQuery = graphql(`
  query DailyBenchmarkComparisonQuery {
    strategyBenchmarks {
      oneDay {
        ...BenchmarkComparison_StrategyBenchmark
      }
      helpInfo {
        ...BenchmarkInfoDrawer_HelpInfo
      }
      asOfDate
    }
  }
`);

/** The day of one's strategies beside that of the markets. */
export const DailyBenchmarkComparison = memo(({ withBottomSpacer }: { withBottomSpacer?: boolean }) => {
  const { data, refetch } = useQuery(DailyBenchmarkComparisonQuery);
  useRegisterRefreshableComponent('daily-benchmark-comparison', refetch);
  const { oneDay, helpInfo, asOfDate } = data?.strategyBenchmarks ?? {};
  return (
    <>
      <FullStoryView name="cockpit-home-benchmark-section">
        <BenchmarkComparisonBase comparisons={oneDay ?? []} helpInfo={helpInfo} asOfDate={asOfDate} />
      </FullStoryView>
      {withBottomSpacer && <Spacer.V spacing={8} />}
    </>
  );
});
