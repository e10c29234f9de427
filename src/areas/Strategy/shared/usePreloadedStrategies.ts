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
