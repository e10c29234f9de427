/*
 * Shows activity as rows, or else a skeleton, an error or an empty message, and hosts the filter
 * drawer. `useActivityCenter` supplies the data together with the filter state; that state is
 * spread into the drawer, so a choice made there changes what this page loads and shows. The
 * variant picks which of the two lists in the data is drawn.
 */
import { useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { logFailure } from '../../../core/store/logFailure';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { getFragmentData } from '../../../graphql/generated/typed';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { ActivityList, EmptyActivityList, SkeletonActivityList } from '../shared/activityCenter/ActivityList';
import type { ActivityArgumentFilters } from '../shared/activityCenter/filters';
import { ActivityCenterFilter_QueryFragment, useActivityCenter } from '../shared/activityCenter/useActivityCenter';
import { ActivityListHeader } from './ActivityListHeader';
import { ActivityCenterFilterDrawer } from './filter/ActivityCenterFilterDrawer';
import type { DisplayFilters } from './filter/filterLists';
import { ScheduledActivityCenterListEntrypoint } from './ScheduledActivityCenterListEntrypoint';

/**
 * A count of 0 is falsy and gives plain "Filter", while 3 gives "Filter (3)".
 */
const FilterButton = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <PressableOpacityV2 onPress={onPress} hitSlop={16} style={{ alignSelf: 'center' }}>
    <VelorText.Button color="button.hyperlink">{count ? `Filter (${count})` : 'Filter'}</VelorText.Button>
  </PressableOpacityV2>
);

type ActivityListContentProps = { variant: 'all' | 'scheduled'; initialFilters?: ActivityArgumentFilters };

/** Page with the investor's past or scheduled activity. */
export const ActivityListScreenContent = ({ variant, initialFilters }: ActivityListContentProps) => {
  const trackEvent = useTrackEvent();
  const activity = useActivityCenter(variant, initialFilters);
  const { activityCenterData, activityCenterLoading, activityCenterFailure, refetchActivityCenter, filters } = activity;
  // Shared by the return to the page and the button of the error body; neither waits for the
  // result, hence `void`.
  const refetch = () => void logFailure(refetchActivityCenter());
  useRefreshOnReturn(refetch);

  const [isFilterShown, setIsFilterShown] = useState(false);
  // Keep the previous filters while others load.
  const [displayFilters, setDisplayFilters] = useState<DisplayFilters | null>();
  // Undefined until data with filter options is there, so the state below keeps its last value
  // meanwhile.
  const offered = getFragmentData(ActivityCenterFilter_QueryFragment, activityCenterData)?.displayFilters;
  // Sets state during render, which React allows for a component's own state if a condition ends
  // the loop. Here the comparison by identity does: once stored, the same object no longer
  // differs. An `offered` that was a new object on each render would loop forever.
  if (offered && offered !== displayFilters) setDisplayFilters(offered);
  const openFilter = () => {
    setIsFilterShown(true);
    void trackEvent('activity-center-expand-filter--tap');
  };

  const isAll = variant === 'all';
  // The full list needs this as well, for the number on its button to the scheduled page.
  const scheduled = activityCenterData?.scheduledActivities;
  const activities = isAll ? activityCenterData?.activities : scheduled;
  // Rows come before loading and failure, so a refetch that fails leaves the rows in place as long
  // as the data is still held. An empty list has length 0 and falls through to the states below.
  const renderBody = () => {
    if (activities?.length) {
      const entrypoint = <ScheduledActivityCenterListEntrypoint numActivities={scheduled?.length} />;
      return (
        <ActivityList
          // Other filters start at the top of their list.
          key={JSON.stringify(filters.argumentFilters)}
          activitiesFragment={activities}
          ScheduledEntrypoint={isAll ? entrypoint : undefined}
        />
      );
    }
    // The empty message needs both negations: without them a page that is loading or has failed
    // would claim that there is no activity.
    return (
      <TemplateElements.Body disableScroll={activityCenterLoading}>
        {activityCenterLoading && <SkeletonActivityList />}
        {activityCenterFailure && <ErrorBody error={activityCenterFailure} refetch={refetch} />}
        {!activityCenterLoading && !activityCenterFailure && <EmptyActivityList />}
      </TemplateElements.Body>
    );
  };
  // The drawer is mounted once options are known and stays mounted while hidden, which lets it
  // keep its own state between openings.
  return (
    <PageContainer name={isAll ? 'ActivityCenter' : 'ScheduledActivityCenter'}>
      <Templates.Basic>
        <ActivityListHeader
          title={isAll ? 'Activity' : 'Scheduled'}
          right={isAll && <FilterButton count={filters.numSelectedFilters} onPress={openFilter} />}
        />
        {renderBody()}
      </Templates.Basic>
      {displayFilters && (
        <ActivityCenterFilterDrawer
          {...filters}
          showFilterDrawer={isFilterShown}
          displayFilters={displayFilters}
          onDismiss={() => setIsFilterShown(false)}
        />
      )}
    </PageContainer>
  );
};
