import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';

import { CASH_STRATEGY } from './strategyInfo';
import { ENABLE_STRATEGY_PRELOAD } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { graphQLClient } from '../../../core/graphql/client';
import type { Thunk } from '../../../core/store/types';
import {
  AssetTypesDocument,
  StrategyReports2Document,
  StrategyScreenDocument,
} from '../../../graphql/generated/operations';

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

/** Loads the pages of strategies ahead, each once while this component is there. The flag says of which strategies. */
export const usePreloadedStrategies = (
  accountId: string,
  strategies: readonly { strategyKey: string; value?: number | null }[],
) => {
  const client = useApolloClient();
  const which = useFeatureFlag(ENABLE_STRATEGY_PRELOAD, 'off');
  const asked = useRef(new Set<string>());
  const wanted = strategies
    .filter(({ strategyKey, value }) => strategyKey !== CASH_STRATEGY && (which === 'all' || Boolean(value)))
    .map(({ strategyKey }) => strategyKey)
    .join(' ');
  useEffect(() => {
    if (which === 'off' || !accountId || !wanted) return;
    for (const strategyKey of wanted.split(' ')) {
      const page = `${accountId} ${strategyKey}`;
      if (asked.current.has(page)) continue;
      asked.current.add(page);
      client.query({ query: StrategyScreenDocument, variables: { strategyKey, accountId } }).catch(() => {});
    }
  }, [client, which, accountId, wanted]);
};
