import { NetworkStatus } from '@apollo/client';
import { useCallback, useEffect, useState } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
import { usePageMemory } from '../../../../navigation/pageMemory';
import { type ActivityArgumentFilters, countFilters, toArguments, withoutEmptyGroups } from './filters';
import { useShowActivityCenter } from './useShowActivityCenter';

export const ActivityCenterFilter_QueryFragment = graphql(`
  fragment ActivityCenterFilter_QueryFragment on ActivityCenterResponse {
    displayFilters {
      dateRangeFilters {
        displayName
        endDate
        startDate
      }
      externalActivityCategoryFilters {
        displayName
        externalActivityCategory
      }
      accountTypeFilters {
        accountType
        displayName
      }
      strategyFilters {
        movementStrategyKeys
        displayName
      }
    }
  }
`);

export const ActivityCenterHome_Query = graphql(`
  query Activities($args: ActivityCenterInput) {
    activityCenter(args: $args) {
      id
      activities {
        ...ActivityList_Fragment
      }
      scheduledActivities {
        ...ActivityList_Fragment
      }
      ...ActivityCenterFilter_QueryFragment
    }
  }
`);

type Variant = 'all' | 'scheduled';

/** Filters chosen on the page, if any. */
const begin = (): { filters?: ActivityArgumentFilters } => ({});

const missing = new Error('The service did not answer with any activity');

/** Loads the investor's activity for the chosen filters, which can be changed. */
export const useActivityCenter = (variant: Variant, initialFilters: ActivityArgumentFilters = {}) => {
  const trackEvent = useTrackEvent();
  const enabled = useShowActivityCenter();
  const [initial] = useState(initialFilters);
  const key = JSON.stringify({ variant, initial });
  const [{ filters: argumentFilters = initial }, remember] = usePageMemory(begin, { key });
  const { data, error, loading, networkStatus, refetch } = useQuery(ActivityCenterHome_Query, {
    variables: { args: toArguments(argumentFilters) },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });

  const { accountTypeFilter, dateRangeFilter, externalActivityCategoryFilter } = argumentFilters;
  useEffect(() => {
    if (!enabled) return;
    void trackEvent('view-activity-center—-view', {
      filteredAccounts: accountTypeFilter?.filter ?? [],
      filteredDates: dateRangeFilter?.filter ?? [],
      filteredCategories: externalActivityCategoryFilter?.filter ?? [],
    });
  }, [enabled, trackEvent, accountTypeFilter, dateRangeFilter, externalActivityCategoryFilter]);

  const setArgumentFilters = useCallback(
    (next: ActivityArgumentFilters) => remember({ filters: withoutEmptyGroups(next) }),
    [remember],
  );
  const answer = data?.activityCenter;
  const activities = variant === 'scheduled' ? answer?.scheduledActivities : answer?.activities;
  // A refetch keeps an empty list on screen; an empty list cached by an earlier visit shows the placeholder.
  const isOpen = answer === undefined || networkStatus !== NetworkStatus.refetch;
  return {
    activityCenterData: answer,
    /** Loading, with no rows to show yet. */
    activityCenterLoading: loading && isOpen && !activities?.length,
    /** Error of the first load. Without a response there may be activity, unlike with an empty list. */
    activityCenterFailure: loading || answer !== undefined ? undefined : (error ?? missing),
    activityCenterFeatureFlag: { enabled },
    refetchActivityCenter: () => refetch(),
    filters: { argumentFilters, setArgumentFilters, numSelectedFilters: countFilters(argumentFilters) },
  };
};
