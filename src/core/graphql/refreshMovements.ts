import type { QueryName } from '../../graphql/generated/query-names';
import { graphQLClient } from './client';
import { refetchActive } from './refetchActive';

const movements: QueryName[] = [
  'RecentActivity',
  'UserSlimHistory',
  'RetirementRolloverActivity',
  'BlendedHomeAccountViewRetirementContributionTrackerQuery',
];

/** Refetches pending transfers. Call it with every balance refresh, so that both agree. */
export const refreshMovements = () => {
  // Closed screens refetch when they are next opened.
  graphQLClient.cache.evict({ fieldName: 'recentActivity' });
  return refetchActive(...movements);
};
