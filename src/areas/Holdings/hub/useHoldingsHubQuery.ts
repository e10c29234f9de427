import { useQuery } from '../../../graphql/hooks';
import { HoldingsHub } from '../../../graphql/typed/holdings';

/** All that strategies hold. What is cached may be older than the last close. */
export const useHoldingsHubQuery = () =>
  useQuery(HoldingsHub, { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true });
