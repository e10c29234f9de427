import { useMemo } from 'react';

import {
  type StrategyGrouping,
  type StrategyRow,
  useALaCarteAssets,
  useALaCarteStrategyGroupings,
} from '../aLaCarte/groupings';
import type { StrategyAmount } from '../aLaCarte/strategyAmounts';

export type AllocatedStrategy = StrategyRow & { amount: number };
export type AllocatedGroup = Omit<StrategyGrouping, 'strategies'> & { strategies: AllocatedStrategy[] };

export type BreakdownInput = { amounts: StrategyAmount[]; accountId: string };

const byAmount = (one: { amount: number }, other: { amount: number }) => other.amount - one.amount;

/** Keeps only groups with an amount, the largest first. */
const orderGroups = (groups: StrategyGrouping[], amounts: StrategyAmount[]): AllocatedGroup[] => {
  const amountsByKey = new Map(amounts.map(({ strategyKey, amount }) => [strategyKey, amount]));
  return groups
    .map((group) => {
      const strategies = group.strategies
        .filter(({ strategyKey }) => amountsByKey.has(strategyKey))
        .map((strategy) => ({ ...strategy, amount: amountsByKey.get(strategy.strategyKey) ?? 0 }))
        .sort(byAmount);
      return { ...group, strategies, amount: strategies.reduce((sum, { amount }) => sum + amount, 0) };
    })
    .filter(({ strategies }) => strategies.length > 0)
    .sort(byAmount);
};

const useOrdered = (groups: StrategyGrouping[], amounts: StrategyAmount[]) =>
  useMemo(() => orderGroups(groups, amounts), [groups, amounts]);

export const useStrategyGroupingListPreviewGroupings = ({ amounts, accountId }: BreakdownInput) =>
  useOrdered(useALaCarteStrategyGroupings(accountId), amounts);

export const useAssetListPreviewAssets = ({ amounts, accountId }: BreakdownInput) =>
  useOrdered(useALaCarteAssets(accountId), amounts);
