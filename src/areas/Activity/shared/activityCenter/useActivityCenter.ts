import { useCallback, useEffect, useState } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { graphql } from '../../../../graphql/generated/typed';
import { useQuery } from '../../../../graphql/hooks';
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

/** What happened to the investor's money, as far as the filters let it through. They can be changed. */
export const useActivityCenter = (variant: 'all' | 'scheduled', initialFilters: ActivityArgumentFilters = {}) => {
  const trackEvent = useTrackEvent();
  const enabled = useShowActivityCenter();
  const [argumentFilters, setFilters] = useState(initialFilters);
  const { data, loading, refetch } = useQuery(ActivityCenterHome_Query, {
    variables: { args: toArguments(argumentFilters) },
    fetchPolicy: variant === 'scheduled' ? 'cache-first' : 'cache-and-network',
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

  const setArgumentFilters = useCallback((next: ActivityArgumentFilters) => setFilters(withoutEmptyGroups(next)), []);
  return {
    activityCenterData: data?.activityCenter,
    activityCenterLoading: loading,
    activityCenterFeatureFlag: { enabled },
    refetchActivityCenter: () => refetch(),
    filters: { argumentFilters, setArgumentFilters, numSelectedFilters: countFilters(argumentFilters) },
  };
};
