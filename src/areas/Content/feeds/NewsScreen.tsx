/*
 * Shows a filterable news feed behind an error boundary. The outer component reads the navigation
 * parameters, records the screen view and mounts the inner one, whose hooks then run inside the
 * boundary. The selected filter becomes a query variable, and each response is turned into filter
 * pills for the header and items for the list.
 */
import { useMemo } from 'react';

import { useTrackScreenView } from '../../../core/analytics/contentTracking';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { Page } from '../../../design/widgets/page/Page';
import { useNewsQuery } from '../../../graphql/generated/operations';
import { ErrorBoundary } from '../../../navigation/boundaries/ErrorBoundary';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { toFeedItems } from '../shared/feed/toFeedItems';
import { extractToArticleCollection } from '../shared/guards';
import { Feed } from './Feed';
import { FilterHeader } from './FilterHeader';
import { useFilter } from './useFilter';
import { useLastKnown } from './useLastKnown';

const tags = { service: 'Content', feature: 'NewsScreen' };
const ALL = { id: '', name: 'All' };

/**
 * Starts with no choice, so the franchise from navigation applies until a filter is pressed.
 * Pressing All stores an empty string, which is not undefined and therefore still overrides that
 * default.
 */
const begin = (): { chosen?: string } => ({});

const News = ({ selectedFranchise }: { selectedFranchise: string }) => {
  const { chosen = selectedFranchise, onFilterChange, feedRef } = useFilter(begin, true);
  const { data, loading } = useNewsQuery({
    fetchPolicy: 'cache-and-network',
    variables: { lookBackPeriod: 'THIRTY_DAYS', franchiseId: chosen },
  });
  const { content, franchises } = data?.news ?? {};
  // Both lists must have entries. With five articles but no franchises, items is undefined, while
  // the pills keep the franchises of the last complete response.
  const isComplete = Boolean(content?.length && franchises?.length);
  const newest = useLastKnown(isComplete ? franchises : undefined);
  const filters = useMemo(
    () =>
      newest
        ? [
            ALL,
            ...newest.map(({ franchiseId, franchiseName }) => ({ id: franchiseId ?? '', name: franchiseName ?? '' })),
          ]
        : [],
    [newest],
  );
  // Undefined, not an empty array, stands for having nothing to show. The memo keeps the same
  // array across renders until the response changes.
  const items = useMemo(
    () => (isComplete ? toFeedItems(extractToArticleCollection(content ?? [])) : undefined),
    [isComplete, content],
  );
  return (
    <Page
      noScroll
      Header={<FilterHeader title="News" filters={filters} selectedId={chosen} onFilterChange={onFilterChange} />}
      Body={<Feed items={items} isLoading={loading} feedRef={feedRef} entryPoint="news_screen" />}
    />
  );
};

/** The newsletters of the last thirty days. */
export const NewsScreen = ({ navigation }: ScreenProps<'Content/News'>) => {
  const entryPoint = navigation.getParam('entryPoint') ?? 'unknown_entry_point';
  useTrackScreenView({ componentId: 'news_screen', entryPoint });
  return (
    <ErrorBoundary tags={tags} fallback={<ErrorSimplePage />}>
      <News selectedFranchise={navigation.getParam('selectedFranchise') ?? ''} />
    </ErrorBoundary>
  );
};
