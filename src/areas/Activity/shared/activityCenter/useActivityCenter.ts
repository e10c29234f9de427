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

/** What was chosen on the page; nothing yet until then. */
const begin = (): { filters?: ActivityArgumentFilters } => ({});

const missing = new Error('The service did not answer with any activity');

/** What happened to the investor's money, as far as the filters let it through. They can be changed. */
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
  // An empty list that is asked for again stays what it is; one from an earlier visit may have been filled since.
  const isOpen = answer === undefined || networkStatus !== NetworkStatus.refetch;
  return {
    activityCenterData: answer,
    /** There is nothing to show for these filters yet. */
    activityCenterLoading: loading && isOpen && !activities?.length,
    /** Why there is nothing to show. Without an answer, other than with an empty one, something may have happened. */
    activityCenterFailure: loading || answer !== undefined ? undefined : (error ?? missing),
    activityCenterFeatureFlag: { enabled },
    refetchActivityCenter: () => refetch(),
    filters: { argumentFilters, setArgumentFilters, numSelectedFilters: countFilters(argumentFilters) },
  };
};
