/*
 * Wraps the portfolio updates feed in a page with a title and filter pills. Data, selection and
 * scroll reference come from one hook, whose result is split between header and list. That hook
 * runs in the inner component, so what it throws while rendering reaches the error boundary.
 */
import { useTrackScreenView } from '../../../core/analytics/contentTracking';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { Page } from '../../../design/widgets/page/Page';
import { ErrorBoundary } from '../../../navigation/boundaries/ErrorBoundary';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { Feed } from './Feed';
import { FilterHeader } from './FilterHeader';
import { usePortfolioUpdates } from './usePortfolioUpdates';

const tags = { service: 'Content', feature: 'PortfolioUpdatesScreen' };

const PortfolioUpdates = () => {
  // What remains in feed is the items, the loading state and the feedRef. The list needs that ref,
  // because a filter change scrolls through it.
  const { filters, selectedId, onFilterChange, ...feed } = usePortfolioUpdates({ fetchPolicy: 'cache-and-network' });
  return (
    <Page
      noScroll
      Header={<FilterHeader title="Portfolio Updates" {...{ filters, selectedId, onFilterChange }} />}
      Body={<Feed {...feed} entryPoint="portfolio_updates_screen" />}
    />
  );
};

export const PortfolioUpdatesScreen = ({ navigation }: ScreenProps<'Content/PortfolioUpdates'>) => {
  const entryPoint = navigation.getParam('entryPoint') ?? 'unknown_entry_point';
  useTrackScreenView({ componentId: 'portfolio_updates_screen', entryPoint });
  return (
    <ErrorBoundary tags={tags} fallback={<ErrorSimplePage />}>
      <PortfolioUpdates />
    </ErrorBoundary>
  );
};
