import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';

import { ENABLE_STRATEGY_PRELOAD } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { StrategyScreenDocument } from '../../../graphql/generated/operations';
import { CASH_STRATEGY } from './strategyInfo';

/** Prefetches strategy pages, each once per mount. A feature flag selects the strategies. */
export const usePreloadedStrategies = (
  accountId: string,
  strategies: readonly { strategyKey: string; value?: number | null }[],
) => {
  const client = useApolloClient();
  const selection = useFeatureFlag(ENABLE_STRATEGY_PRELOAD, 'off');
  const prefetched = useRef(new Set<string>());
  const strategyKeys = strategies
    .filter(({ strategyKey, value }) => strategyKey !== CASH_STRATEGY && (selection === 'all' || Boolean(value)))
    .map(({ strategyKey }) => strategyKey)
    .join(' ');
  useEffect(() => {
    if (selection === 'off' || !accountId || !strategyKeys) return;
    for (const strategyKey of strategyKeys.split(' ')) {
      const page = `${accountId} ${strategyKey}`;
      if (prefetched.current.has(page)) continue;
      prefetched.current.add(page);
      client.query({ query: StrategyScreenDocument, variables: { strategyKey, accountId } }).catch(() => {});
    }
  }, [client, selection, accountId, strategyKeys]);
};
