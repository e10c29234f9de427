import { useCallback, useMemo } from 'react';

import { useSelector } from '../../../core/store/hooks';
import { useFundingFlowQuery } from '../../../graphql/generated/operations';
import { CASH_STRATEGY, getStrategyInfoSlim } from '../../Strategy/shared/strategyInfo';
import type { FundingDestination } from '../shared/fundingState';
import type { FundingAssetType } from '../shared/StrategyCard';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

/** Asset types with what their strategies get; only what gets something. */
export const getAllocatedMix = (assetTypes: FundingAssetType[] | null, destinations?: FundingDestination[]) =>
  (assetTypes ?? [])
    .map((assetType) => {
      const strategies = (assetType.strategies ?? [])
        .map((strategy) => ({
          ...strategy,
          amount: destinations?.find(({ destination }) => destination === strategy.strategyKey)?.amount ?? 0,
        }))
        .filter(({ amount }) => amount !== 0);
      return { ...assetType, amount: strategies.reduce((sum, { amount }) => sum + amount, 0), strategies };
    })
    .filter(({ amount }) => amount !== 0);

/** What the service offers, joined with what the flow puts there. */
export const useAllocation = () => {
  const { accountId = '', amount = 0, destinations } = useFundingFlowContext().state;
  const { data, previousData } = useFundingFlowQuery({ variables: { accountId, amount } });
  const assetTypes = (data ?? previousData)?.fundingFlow?.assetTypes ?? null;
  return {
    allocatedAmount: amount,
    allocatedMix: useMemo(() => getAllocatedMix(assetTypes, destinations), [assetTypes, destinations]),
  };
};

export const useIsStrategyAssetType = () => {
  const infos = useSelector(getStrategyInfoSlim);
  const isStrategyAssetType = useCallback(
    (strategyKey: string, assetType: string) =>
      strategyKey === CASH_STRATEGY
        ? assetType === 'Cash'
        : infos.some((info) => info.strategyKey === strategyKey && info.assetType === assetType),
    [infos],
  );
  return { isStrategyAssetType };
};
