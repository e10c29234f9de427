import { useCallback, useMemo } from 'react';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { refreshMovements } from '../../../core/graphql/refreshMovements';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { FullScreenError } from '../../../design/widgets/error-pages/FullScreenError';
import { SectionListLoader } from '../../../design/widgets/loading/SectionListLoader';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { useStrategyScreenQuery } from '../../../graphql/generated/operations';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useRecentTransferActivity } from '../../Activity/shared/recentActivity/useRecentTransferActivity';
import { StrategyScreenContext } from '../shared/StrategyScreenContext';
import { useIsPreview } from '../shared/useIsPreview';
import { StrategyHeaderLoader } from './StrategyHeader';
import { StrategyScreenBody } from './StrategyScreenBody';

const StrategyScreenLoader = () => (
  <VelorBackground useSafeAreaView={false} padAndroidStatusBar={false}>
    <StrategyHeaderLoader />
    <SectionListLoader />
  </VelorBackground>
);

/** Refreshes the page, balances and pending transfers together, so that all show the same day. */
const refresh = () =>
  Promise.all([
    refetchActive(
      'StrategyScreen',
      'StrategyHoldingPreview',
      'StrategyHoldingFullList',
      'BlendedHomeAccountViewPerformance',
      'StrategyPerformance',
      'strategyReports2',
      'Activities',
    ),
    refreshMovements(),
  ]);

/** Page of a strategy, with the investor's own balance and activity. */
export const Strategy = ({ navigation }: ScreenProps<'Strategy'>) => {
  const generalAccountId = useSelector(generalAccountIdSelector);
  const strategyKey = navigation.getParam('strategyKey') ?? '';
  const accountId = navigation.getParam('accountId') || generalAccountId || '';
  const { data, error, loading, refetch } = useStrategyScreenQuery({
    variables: { strategyKey, accountId: accountId || null },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  // Wait for pending transfers: loaded later, they would push the sections below them down.
  const { isLoading: isActivityMissing } = useRecentTransferActivity({ accountId, strategyKey });
  useRefreshOnReturn(refresh);
  const isPreview = useIsPreview();
  const screen = data?.uiStrategyScreen;
  const displayName = screen?.header?.strategyDisplayName ?? undefined;
  const context = useMemo(() => ({ strategyKey, accountId, displayName }), [strategyKey, accountId, displayName]);
  const sectionGroupId = navigation.getParam('sectionGroupId');
  const page = [strategyKey, accountId, sectionGroupId].join(' ');
  const chosenTab = navigation.getParam('chosenTab');
  const { setParams } = navigation;
  const chooseTab = useCallback(
    (chosen: string) => setParams({ chosenTab: { page, sectionGroupId: chosen } }),
    [setParams, page],
  );
  if (screen ? isActivityMissing : loading) return <StrategyScreenLoader />;
  if (!screen) return <FullScreenError error={error} refetch={refetch} />;
  return (
    <PageContainer name="Strategy">
      <StrategyScreenContext value={context}>
        <StrategyScreenBody
          // Remount for another strategy or account: it starts at the top.
          key={`${strategyKey} ${accountId}`}
          strategyKey={strategyKey}
          uiStrategyScreen={screen}
          routeParamTab={sectionGroupId}
          routeSectionIdParam={navigation.getParam('sectionId')}
          chosenTab={chosenTab?.page === page ? chosenTab.sectionGroupId : undefined}
          onChooseTab={chooseTab}
          ctaOverride={navigation.getParam('ctaOverride')}
          previewOnly={isPreview}
        />
      </StrategyScreenContext>
    </PageContainer>
  );
};
