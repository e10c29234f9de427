import { graphQLClient } from '../../../core/graphql/client';
import type { Thunk } from '../../../core/store/types';
import { AssetTypesDocument, StrategyReports2Document } from '../../../graphql/generated/operations';

// These queries fill the cache, so that pages render at once when they open.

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
