import type { PropsWithChildren } from 'react';

import { COCKPIT_1PS, DAILY_SUMMARIES, ENABLE_HOLDINGS_HUB, STRATEGY_BENCHMARKS } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Divider } from '../../../design/widgets/basics/Divider';
import { lazyPart } from '../../../platform/lazyPart';
import { DailyMarketCommentary } from '../../Content/shared/DailyMarketCommentary';
import { TopMoversFeature } from '../../Holdings/shared/TopMoversFeature';
import { BlendedHomeExploreMenu } from './content/BlendedHomeExploreMenu';
import { BlendedHomeFooter } from './content/BlendedHomeFooter';

const DailyBenchmarkComparison = lazyPart(
  () => import('../../Performance/shared/benchmarks/DailyBenchmarkComparison'),
  'DailyBenchmarkComparison',
);

const MarketSections = ({ isFocused }: { isFocused?: boolean }) => {
  const hasCommentary = useFeatureFlag(DAILY_SUMMARIES, false);
  const hasBenchmarks = useFeatureFlag(STRATEGY_BENCHMARKS, false);
  const hasTopMovers = useFeatureFlag(ENABLE_HOLDINGS_HUB, false);
  return (
    <>
      {hasCommentary && <DailyMarketCommentary withBottomSpacer isFocused={isFocused} />}
      {hasBenchmarks && <DailyBenchmarkComparison withBottomSpacer />}
      {hasTopMovers && <TopMoversFeature withBottomDivider />}
    </>
  );
};

/** What stands below the total and the accounts, also while these are not there. */
export const BlendedHomeView = ({ isFocused, children }: PropsWithChildren<{ isFocused?: boolean }>) => {
  const hasCockpit = useFeatureFlag(COCKPIT_1PS, false);
  return (
    <>
      {children}
      <Spacer.V spacing={12} />
      {hasCockpit && <MarketSections isFocused={isFocused} />}
      <BlendedHomeExploreMenu />
      <Divider verticalSpacing={12} />
      <BlendedHomeFooter />
      <Spacer.V spacing={7} />
    </>
  );
};
