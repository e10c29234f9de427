import { memo } from 'react';

import { COCKPIT_1PS } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { amountsFailed, oldAmounts } from '../../../core/graphql/balances';
import { useAnimatedArrival } from '../../../design/widgets/animations/useAnimatedArrival';
import { useNavigationFocus, useOnReturn } from '../../../navigation/hooks';
import { lazyComponent } from '../../../utils/lazyComponent';
import { useObservable } from '../../../utils/observable';
import { useRecentTransferActivity } from '../../Activity/shared/recentActivity/useRecentTransferActivity';
import { loadViews } from '../account/loadViews';
import { useIsTopContentReady } from '../topContent';
import { useRetryWhileFailing } from '../useRetryWhileFailing';
import { BlendedHomePage } from './BlendedHomePage';
import { BlendedHomeView } from './BlendedHomeView';
import { BlendedHomeCapitalOverviewContainer } from './overview/BlendedHomeCapitalOverviewContainer';
import { countHeldStrategies } from './overview/countHeldStrategies';
import { BlendedHomeCapitalOverviewErrorState } from './states/BlendedHomeCapitalOverviewErrorState';
import { BlendedHomeCapitalOverviewLoading } from './states/BlendedHomeCapitalOverviewLoading';
import { useHomeScreen } from './useHomeScreen';

const BlendedHomeAccountView = lazyComponent<'BlendedHomeAccountView', { accountId: string }>(
  loadViews,
  'BlendedHomeAccountView',
  <BlendedHomeCapitalOverviewLoading />,
);

type Home = ReturnType<typeof useHomeScreen>;

type ContentProps = { home: Home; isTopContentReady: boolean };

const Content = ({ home, isTopContentReady }: ContentProps) => {
  const { overview, performance, maintenance, refetchHome } = home;
  const isFocused = useNavigationFocus();
  const hasCockpit = useFeatureFlag(COCKPIT_1PS, false);
  const isInMaintenance = maintenance.data?.maintenanceBanner?.config?.enabled ?? false;
  // A response without the user doesn't mean that there are no accounts.
  const hasNoUser = Boolean(overview.data) && !overview.data?.user;
  const hasFailed = Boolean(overview.error ?? performance.error);
  useRetryWhileFailing(isInMaintenance || hasFailed || hasNoUser, refetchHome);
  const areAmountsHidden = oldAmounts.useIsHidden();
  const haveNewAmountsFailed = useObservable(amountsFailed);
  useAnimatedArrival(Boolean(overview.data) && isTopContentReady);

  const [first, second] = overview.data?.user?.accounts ?? [];
  const onlyAccount = second ? undefined : first?.accountId;
  // Wait for the recent activity: it is shown above the strategies and would push them down.
  const { isLoading: isActivityMissing } = useRecentTransferActivity({ accountId: onlyAccount ?? '' });

  // Keep the loaded balances when a refresh fails, unless money has moved since.
  const isMissing = areAmountsHidden ? haveNewAmountsFailed : hasFailed && !(overview.data && performance.data);
  if (isInMaintenance || isMissing || hasNoUser) {
    return (
      <BlendedHomeView>
        <BlendedHomeCapitalOverviewErrorState sduiBannerEnabled={isInMaintenance} />
      </BlendedHomeView>
    );
  }
  if (!overview.data || !isTopContentReady || areAmountsHidden) {
    return (
      <BlendedHomeView isLoading>
        <BlendedHomeCapitalOverviewLoading />
      </BlendedHomeView>
    );
  }
  if (onlyAccount && !hasCockpit) return <BlendedHomeAccountView accountId={onlyAccount} />;
  return (
    <BlendedHomeView
      isFocused={isFocused}
      isLoading={isActivityMissing}
      heldStrategies={countHeldStrategies(overview.data)}
    >
      <BlendedHomeCapitalOverviewContainer overviewQuery={overview.data} performanceQuery={performance.data} />
    </BlendedHomeView>
  );
};

/** The home of everybody who has an account: the total, its performance and the accounts on one page. */
export const BlendedHomeScreen = memo(() => {
  const home = useHomeScreen();
  // Other pages may have shown newer balances.
  useOnReturn(() => void home.refetchHome());
  const isTopContentReady = useIsTopContentReady();
  return (
    <BlendedHomePage
      refetchHome={home.refetchHome}
      isTotalShown={isTopContentReady && home.overview.data !== undefined}
    >
      <Content home={home} isTopContentReady={isTopContentReady} />
    </BlendedHomePage>
  );
});
