import { useMemo } from 'react';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { FullScreenError } from '../../../design/widgets/error-pages/FullScreenError';
import { SectionListLoader } from '../../../design/widgets/loading/SectionListLoader';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useHoldingScreenQuery } from '../../../graphql/generated/operations';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { HoldingScreenContext } from './HoldingScreenContext';
import { HoldingScreenSectionListMemo } from './HoldingScreenSectionList';

/** One can go back from it. */
const HoldingScreenLoader = () => (
  <VelorBackground>
    <VelorPadded horizontalOnly useFlex={false}>
      <AppBar.CompactTitleBackRow />
    </VelorPadded>
    <SectionListLoader />
  </VelorBackground>
);

/** Figures, chart and the rest of the strategy, so that none of them is of another day than the others. */
const refresh = () => refetchActive('HoldingScreen', 'StrategyHoldingPerformanceChartData', 'StrategyHoldingPreview');

/** One thing that a strategy holds. */
export const HoldingScreen = ({ navigation }: ScreenProps<'Holding'>) => {
  const accountId = useSelector(generalAccountIdSelector) ?? '';
  const holdingInfoId = navigation.getParam('holdingInfoId') ?? '';
  const { data, error, loading, refetch } = useHoldingScreenQuery({
    variables: { holdingInfoId, accountId },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refresh);
  const context = useMemo(() => ({ holdingInfoId, accountId }), [holdingInfoId, accountId]);
  const screen = data?.uiHoldingScreen;
  if (!screen) {
    return loading ? <HoldingScreenLoader /> : <FullScreenError error={error} refetch={refetch} />;
  }
  return (
    <HoldingScreenContext value={context}>
      <PageContainer name="HoldingScreen">
        <Templates.Basic>
          <TemplateElements.Header appBarType="none">
            <AppBar.CompactTitleBackRow title={screen.title ?? ''} />
          </TemplateElements.Header>
          <HoldingScreenSectionListMemo
            // Another holding or account starts at its top.
            key={`${holdingInfoId} ${accountId}`}
            holdingInfoId={holdingInfoId}
            sections={screen.sections}
          />
        </Templates.Basic>
      </PageContainer>
    </HoldingScreenContext>
  );
};
