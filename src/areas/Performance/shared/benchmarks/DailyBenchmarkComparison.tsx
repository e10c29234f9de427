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

type DailyBenchmarkComparisonProps = {
  withBottomSpacer?: boolean;
  /** Number of strategies that the investor holds, if known. Sets the number of placeholder rows. */
  heldStrategies?: number;
};

/** Compares the past day of the investor's strategies with the markets. Renders nothing without strategies. */
export const DailyBenchmarkComparison = memo(({ withBottomSpacer, heldStrategies }: DailyBenchmarkComparisonProps) => {
  const { data, refetch } = useQuery(DailyBenchmarkComparisonQuery);
  useRegisterRefreshableComponent('daily-benchmark-comparison', refetch);
  const { oneDay, helpInfo, asOfDate } = data?.strategyBenchmarks ?? {};
  if ((oneDay?.length ?? heldStrategies) === 0) return null;
  return (
    <>
      <FullStoryView name="cockpit-home-benchmark-section">
        <BenchmarkComparisonBase
          comparisons={oneDay ?? []}
          helpInfo={helpInfo}
          asOfDate={asOfDate}
          expectedRows={heldStrategies}
        />
      </FullStoryView>
      {withBottomSpacer && <Spacer.V spacing={8} />}
    </>
  );
});
