import { graphQLClient } from '../../../core/graphql/client';
import type { Thunk } from '../../../core/store/types';
import { AssetTypesDocument, StrategyReports2Document } from '../../../graphql/generated/operations';

// They warm the cache: pages that open later then draw at once.

export const getAccountInfo = async (accountId: string, force = false) => {
  const fetchPolicy = force ? 'network-only' : 'cache-first';
  const { data } = await graphQLClient.query({
    query: StrategyReports2Document,
    variables: { accountId },
    fetchPolicy,
  });
  return data?.strategyReports2;
};

export const prefetchAssetTypes = () => graphQLClient.query({ query: AssetTypesDocument });

export const prefetchAssetTypesWithAccountId =
  (accountId: string): Thunk<Promise<unknown>> =>
  () =>
    graphQLClient.query({ query: AssetTypesDocument, variables: { accountId } });
