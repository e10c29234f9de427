import type { QueryName } from '../../graphql/generated/query-names';
import { graphQLClient } from './client';
import { refetchActive } from './refetchActive';

const movements: QueryName[] = [
  'RecentActivity',
  'UserSlimHistory',
  'RetirementRolloverActivity',
  'BlendedHomeAccountViewRetirementContributionTrackerQuery',
];

/** Asks again for money on its way: whenever balances are, else it is still pending beside one that holds it. */
export const refreshMovements = () => {
  // What no screen shows now is fetched when it is next shown.
  graphQLClient.cache.evict({ fieldName: 'recentActivity' });
  return refetchActive(...movements);
};
