/*
 * Defines the hub's query and the hook that runs it. Cached data is delivered at once while the
 * request is running, and loading also becomes true again during a refetch.
 */
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';

/**
 * Ticker and name are selected outside the fragments too, because searchHoldings reads them
 * directly, without unwrapping a fragment. Keep the two lists identical: they share one element
 * type.
 */
const HoldingsHub = graphql(`
  query HoldingsHub {
    user {
      id
      _CACHE_ID
      holdingsPrototype {
        _CACHE_ID
        userHoldings {
          id
          __typename
          displayData {
            id
            ticker
            displayName
          }
          strategyKey
          ...HoldingsHub_SortData
          ...HoldingsHubRow_HoldingData
        }
        allHoldings {
          id
          __typename
          displayData {
            id
            ticker
            displayName
          }
          strategyKey
          ...HoldingsHub_SortData
          ...HoldingsHubRow_HoldingData
        }
        strategyKeyOrder
        helpInfo {
          ...HoldingsHub_HelpInfoFragment
        }
        asOfDate
      }
    }
  }
`);

/** Holdings of all strategies. Always refetches: the cache may be older than the last close. */
export const useHoldingsHubQuery = () =>
  useQuery(HoldingsHub, { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true });
