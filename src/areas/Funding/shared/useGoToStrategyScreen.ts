import { useCallback } from 'react';

import type { RouteParams } from '../../../core/navigation/routes';
import { useDispatch } from '../../../core/store/hooks';
import { gotoStrategy } from '../../Strategy/shared/gotoStrategy';
import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';
import { useFundingAccount } from './useFundingAccount';

type Visit = { strategyKey: string; extraParams?: Partial<RouteParams['Strategy/CashV2']>; previewOnly?: boolean };

/** Opens a strategy's page from a flow. The page about cash shows the flow's account. */
export const useGoToStrategyScreen = () => {
  const dispatch = useDispatch();
  const accountId = useFundingAccount().account?.accountId ?? '';
  const goToStrategyScreen = useCallback(
    ({ strategyKey, extraParams, previewOnly = true }: Visit) => {
      const params = strategyKey === CASH_STRATEGY ? { previewOnly, accountId, ...extraParams } : { previewOnly };
      return dispatch(gotoStrategy(strategyKey, params, { push: true }));
    },
    [dispatch, accountId],
  );
  return { goToStrategyScreen };
};
