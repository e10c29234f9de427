/*
 * Loads a holding's page and chooses between placeholder, error and content. The holding comes
 * from the route and the account from the store; both go into the query and, through a context, to
 * the sections. The server decides on the title and the sections, which the section list renders.
 * A return to the page refetches its three queries by name.
 */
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

/** Placeholder with a back button. */
const HoldingScreenLoader = () => (
  <VelorBackground>
    <VelorPadded horizontalOnly useFlex={false}>
      <AppBar.CompactTitleBackRow />
    </VelorPadded>
    <SectionListLoader />
  </VelorBackground>
);

/** Refreshes figures, chart and other holdings together, so that all show the same day. */
const refresh = () => refetchActive('HoldingScreen', 'StrategyHoldingPerformanceChartData', 'StrategyHoldingPreview');

/** Page of one holding of a strategy. */
export const HoldingScreen = ({ navigation }: ScreenProps<'Holding'>) => {
  // Without an account, the query and the context get an empty string, so the page still loads.
  const accountId = useSelector(generalAccountIdSelector) ?? '';
  const holdingInfoId = navigation.getParam('holdingInfoId') ?? '';
  // Cached content shows at once while the network answers. Because network status changes are
  // reported, loading turns true again during a retry, and the placeholder replaces the error.
  const { data, error, loading, refetch } = useHoldingScreenQuery({
    variables: { holdingInfoId, accountId },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refresh);
  // Keeps the same object while holding and account stay the same; a new one on each render would
  // make every section that reads the context render again.
  const context = useMemo(() => ({ holdingInfoId, accountId }), [holdingInfoId, accountId]);
  const screen = data?.uiHoldingScreen;
  // Content is checked before loading and error, so a refresh in the background, even a failed
  // one, doesn't replace a page that still has its data. An answer without a screen ends in the
  // error view too, even if there is no error.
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
            // Remount for another holding or account: it starts at the top.
            key={`${holdingInfoId} ${accountId}`}
            holdingInfoId={holdingInfoId}
            sections={screen.sections}
          />
        </Templates.Basic>
      </PageContainer>
    </HoldingScreenContext>
  );
};
