import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { COCKPIT_1PS, DAILY_SUMMARIES, ENABLE_HOLDINGS_HUB, STRATEGY_BENCHMARKS } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Divider } from '../../../design/widgets/basics/Divider';
import { SectionPlaceholder } from '../../../design/widgets/loading/SectionPlaceholder';
import { useInert } from '../../../platform/inert';
import { lazyComponent } from '../../../utils/lazyComponent';
import { DailyMarketCommentary } from '../../Content/shared/DailyMarketCommentary';
import { TopMoversFeature } from '../../Holdings/shared/TopMoversFeature';
import { BlendedHomeExploreMenu } from './content/BlendedHomeExploreMenu';
import { BlendedHomeFooter } from './content/BlendedHomeFooter';

const DailyBenchmarkComparison = lazyComponent(
  () => import('../../Performance/shared/benchmarks/DailyBenchmarkComparison'),
  'DailyBenchmarkComparison',
  ({ heldStrategies = 3 }) =>
    heldStrategies > 0 && (
      <SectionPlaceholder title="Your Strategies" height={149 + 102 * heldStrategies} spaceBelow={32} />
    ),
);

type HomeState = {
  isFocused?: boolean;
  /** Number of strategies that the investor holds, without cash; absent while unknown. */
  heldStrategies?: number;
};

const MarketSections = memo(({ isFocused, heldStrategies }: HomeState) => {
  const hasCommentary = useFeatureFlag(DAILY_SUMMARIES, false);
  const hasBenchmarks = useFeatureFlag(STRATEGY_BENCHMARKS, false);
  const hasTopMovers = useFeatureFlag(ENABLE_HOLDINGS_HUB, false);
  return (
    <>
      {hasCommentary && <DailyMarketCommentary withBottomSpacer isFocused={isFocused} />}
      {hasBenchmarks && <DailyBenchmarkComparison withBottomSpacer heldStrategies={heldStrategies} />}
      {hasTopMovers && <TopMoversFeature withBottomDivider hasHoldings={heldStrategies !== 0} />}
    </>
  );
});

type BlendedHomeViewProps = PropsWithChildren<
  HomeState & {
    /** Hides the parts below the accounts until their position is known: otherwise they would move under the finger. */
    isLoading?: boolean;
  }
>;

/** Frame of the home: the given total and accounts, and below them the markets, the strategies to explore and the notice. */
export const BlendedHomeView = ({ isLoading = false, children, ...state }: BlendedHomeViewProps) => {
  const hasCockpit = useFeatureFlag(COCKPIT_1PS, false);
  return (
    <>
      {children}
      <View {...useInert(isLoading)} style={isLoading && styles.hidden}>
        <Spacer.V spacing={12} />
        {hasCockpit && <MarketSections {...state} />}
        <BlendedHomeExploreMenu />
        <Divider verticalSpacing={12} />
        <BlendedHomeFooter />
        <Spacer.V spacing={7} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
