import { useCallback, useMemo } from 'react';

import { useSelector } from '../../../core/store/hooks';
import { useFundingFlowQuery } from '../../../graphql/generated/operations';
import { useAssetColors } from '../../Offerings/shared/assetTypeColor';
import { CASH_STRATEGY, getStrategyInfoSlim } from '../../Strategy/shared/strategyInfo';
import { getMinimumLimit, isAmountUnderLimit } from '../engine/limits';
import type { FundingDestination } from '../shared/fundingState';
import type { FundingAssetType } from '../shared/StrategyCard';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

/** Asset types with the amounts of their strategies. */
const withAmounts = (assetTypes: FundingAssetType[] | null, destinations: FundingDestination[]) =>
  (assetTypes ?? []).map((assetType) => {
    const strategies = (assetType.strategies ?? []).map((strategy) => ({
      ...strategy,
      amount: destinations.find(({ destination }) => destination === strategy.strategyKey)?.amount ?? 0,
    }));
    return { ...assetType, amount: strategies.reduce((sum, { amount }) => sum + amount, 0), strategies };
  });

/** Only asset types and strategies with an amount. */
export const getAllocatedMix = (assetTypes: FundingAssetType[] | null, destinations: FundingDestination[] = []) =>
  withAmounts(assetTypes, destinations)
    .filter(({ amount }) => amount !== 0)
    .map((assetType) => ({ ...assetType, strategies: assetType.strategies.filter(({ amount }) => amount !== 0) }));

/** All strategies on offer. Those that aren't recommended count as 0, whatever their amount. */
export const getAllocationMix = (
  assetTypes: FundingAssetType[] | null,
  recommended: readonly { strategyKey: string }[],
  destinations: FundingDestination[] = [],
) =>
  withAmounts(
    assetTypes,
    destinations.filter(({ destination }) => recommended.some(({ strategyKey }) => strategyKey === destination)),
  );

/** Strategies that the service offers, with the flow's amounts. */
export const useAllocation = () => {
  const { state } = useFundingFlowContext();
  const { accountId = '', amount = 0, destinations, sourceType } = state;
  const { cashBalance } = useFundingAccount();
  const { data, previousData } = useFundingFlowQuery({ variables: { accountId, amount } });
  const colorOf = useAssetColors();
  const { assetTypes = null, recommendedStrategyMix } = (data ?? previousData)?.fundingFlow ?? {};
  const offered = useMemo(
    () =>
      (assetTypes ?? []).flatMap(({ assetTypeKey, strategies }) =>
        (strategies ?? []).map(({ strategyKey, relevantMinimum }) => ({ strategyKey, assetTypeKey, relevantMinimum })),
      ),
    [assetTypes],
  );
  return {
    allocatedAmount: amount,
    sourceType,
    allocatedMix: useMemo(
      () =>
        getAllocatedMix(assetTypes, destinations).map((assetType) => ({
          ...assetType,
          color: colorOf(assetType.assetTypeKey, assetType.color),
        })),
      [assetTypes, destinations, colorOf],
    ),
    allocationMix: useMemo(
      () => getAllocationMix(assetTypes, recommendedStrategyMix ?? [], destinations),
      [assetTypes, recommendedStrategyMix, destinations],
    ),
    strategyKeyToAssetTypeMap: useMemo(
      () => Object.fromEntries(offered.map(({ strategyKey, assetTypeKey }) => [strategyKey, assetTypeKey])),
      [offered],
    ),
    getAssetTypeFromStrategyKey: (key: string) => offered.find(({ strategyKey }) => strategyKey === key)?.assetTypeKey,
    getAssetMinimumsMap: () =>
      Object.fromEntries(offered.map(({ strategyKey, relevantMinimum }) => [strategyKey, relevantMinimum])),
    minimumLimit: getMinimumLimit(),
    isLimitReached: isAmountUnderLimit(state),
    cashLimit: cashBalance,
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
