import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

import { ENABLE_STRATEGY_PRELOAD } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { StrategyScreenDocument } from '../../../../graphql/generated/operations';

interface Strategy {
  accountId: string;
  strategyKey: string;
  isFunded: boolean;
  isCash: boolean;
}

/** Loads the strategy's page ahead, so that it opens at once. The flag says for which strategies. */
export const usePreloadedStrategy = ({ accountId, strategyKey, isFunded, isCash }: Strategy) => {
  const client = useApolloClient();
  const which = useFeatureFlag(ENABLE_STRATEGY_PRELOAD, 'off');
  const isWanted = which !== 'off' && !isCash && (which === 'all' || isFunded);
  useEffect(() => {
    if (!isWanted) return;
    client.query({ query: StrategyScreenDocument, variables: { strategyKey, accountId } }).catch(() => {});
  }, [client, isWanted, strategyKey, accountId]);
};
