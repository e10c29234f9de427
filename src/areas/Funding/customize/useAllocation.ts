import { useCallback, useMemo } from 'react';

import { useSelector } from '../../../core/store/hooks';
import { type FundingFlowQuery, useFundingFlowQuery } from '../../../graphql/generated/operations';
import { CASH_STRATEGY, getStrategyInfoSlim } from '../../Strategy/shared/strategyInfo';
import { getMinimumLimit, isAmountUnderLimit } from '../engine/limits';
import type { FundingDestination } from '../shared/fundingState';
import type { FundingAssetType } from '../shared/StrategyCard';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

type Answer = NonNullable<FundingFlowQuery['fundingFlow']>;

const find = (destinations: FundingDestination[] | undefined, key: string) =>
  destinations?.find(({ destination }) => destination === key);

/** Asset types with what their strategies get. */
const group = (assetTypes: FundingAssetType[] | null | undefined, amountOf: (strategyKey: string) => number) =>
  (assetTypes ?? []).map(({ strategies, ...assetType }) => {
    const withAmounts = (strategies ?? []).map((strategy) => ({ ...strategy, amount: amountOf(strategy.strategyKey) }));
    return {
      ...assetType,
      amount: withAmounts.reduce((sum, { amount }) => sum + amount, 0),
      strategies: withAmounts,
    };
  });

/** Only what gets something. */
export const getAllocatedMix = (assetTypes: Answer['assetTypes'], destinations?: FundingDestination[]) =>
  group(assetTypes, (key) => find(destinations, key)?.amount ?? 0)
    .map((assetType) => ({ ...assetType, strategies: assetType.strategies.filter(({ amount }) => amount !== 0) }))
    .filter(({ amount }) => amount !== 0);

/** All that is offered. Amounts are told of strategies that are recommended. */
export const getAllocationMix = (
  { assetTypes, recommendedStrategyMix }: Partial<Pick<Answer, 'assetTypes' | 'recommendedStrategyMix'>>,
  destinations?: FundingDestination[],
) => {
  const recommended = new Set(recommendedStrategyMix?.map(({ strategyKey }) => strategyKey));
  return group(assetTypes, (key) => (recommended.has(key) ? (find(destinations, key)?.amount ?? 0) : 0));
};

/** What the service offers, joined with what the flow puts there. */
export const useAllocation = () => {
  const { state } = useFundingFlowContext();
  const { accountId = '', amount = 0, destinations, sourceType } = state;
  const { data, previousData } = useFundingFlowQuery({ variables: { accountId, amount } });
  const answer = (data ?? previousData)?.fundingFlow;
  const assetTypes = answer?.assetTypes;
  const recommendedStrategyMix = answer?.recommendedStrategyMix;
  const { cashBalance } = useFundingAccount();

  const allocatedMix = useMemo(() => getAllocatedMix(assetTypes ?? null, destinations), [assetTypes, destinations]);
  const allocationMix = useMemo(
    () => getAllocationMix({ assetTypes, recommendedStrategyMix }, destinations),
    [assetTypes, recommendedStrategyMix, destinations],
  );
  const strategyKeyToAssetTypeMap = useMemo(
    (): Record<string, string> =>
      Object.fromEntries(
        (assetTypes ?? []).flatMap(({ assetTypeKey, strategies }) =>
          (strategies ?? []).map(({ strategyKey }) => [strategyKey, assetTypeKey ?? '']),
        ),
      ),
    [assetTypes],
  );
  return {
    allocatedAmount: amount,
    sourceType,
    allocatedMix,
    allocationMix,
    strategyKeyToAssetTypeMap,
    getAssetTypeFromStrategyKey: (strategyKey: string) =>
      assetTypes?.find(({ strategies }) => strategies?.some((strategy) => strategy.strategyKey === strategyKey))
        ?.assetTypeKey,
    getAssetMinimumsMap: (): Record<string, number | null> =>
      Object.fromEntries(
        (assetTypes ?? []).flatMap(({ strategies }) =>
          (strategies ?? []).map(({ strategyKey, relevantMinimum }) => [strategyKey, relevantMinimum]),
        ),
      ),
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
