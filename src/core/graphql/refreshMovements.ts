import { graphQLClient } from './client';
import { refetchActive } from './refetchActive';

/** Refetches pending transfers. Call it with every balance refresh, so that both agree. */
export const refreshMovements = () => {
  // Closed screens refetch when they are next opened.
  graphQLClient.cache.evict({ fieldName: 'recentActivity' });
  return refetchActive(
    'RecentActivity',
    'UserSlimHistory',
    'RetirementRolloverActivity',
    'BlendedHomeAccountViewRetirementContributionTrackerQuery',
  );
};
