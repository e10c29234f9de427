import type { AssetTypesQuery, RecommendationQuery } from '../../../graphql/generated/operations';
import type { AssetType, RecEngineAssetClass } from '../../../graphql/generated/schema';
import type { AssetBar } from '../shared/AssetBars';
import type { FundingDestination } from '../shared/fundingState';
import { computeDestinationsFromTotalAmount, sumDestinationsAmount } from '../shared/mix';

// The service recommends by its own asset classes. Investors see asset types.

type Incremental = NonNullable<NonNullable<RecommendationQuery['recommendation']>['incrementalAllocations']>;
export type Allocations = NonNullable<Incremental['allocations']>;

type Missing = null | undefined;

const NEVER_OPT_OUT: string[] = ['Stocks', 'Bonds'] satisfies AssetType[];

const classes: Partial<Record<string, RecEngineAssetClass[]>> = {
  Stocks: ['ActiveEquities', 'PassiveEquities'],
  Bonds: ['Bonds'],
  Cash: ['Cash'],
  Cryptocurrencies: ['Crypto'],
  PrivateCredit: ['Credit'],
  RealEstate: ['RealEstate'],
  VentureCapital: ['VentureCapital'],
} satisfies Partial<Record<AssetType, RecEngineAssetClass[]>>;

export const assetTypeToRecEngineAssetClasses = (assetType: string) => classes[assetType] ?? [];

export const recEngineAssetClassToAssetType = (assetClass: string | null) =>
  Object.keys(classes).find((assetType) => classes[assetType]?.some((entry) => entry === assetClass));

export const isInBlacklist = (blacklist: RecEngineAssetClass[], assetType: string) =>
  assetTypeToRecEngineAssetClasses(assetType).some((assetClass) => blacklist.includes(assetClass));

export const isNeverOptOut = (assetType: string) => NEVER_OPT_OUT.includes(assetType);

export const isDisabled = (blacklist: RecEngineAssetClass[], assetType: string) =>
  !isNeverOptOut(assetType) && isInBlacklist(blacklist, assetType);

const sumByType = (allocations: Allocations | Missing, assetTypes: AssetTypesQuery['assetTypes'] | Missing) => {
  const bars = new Map<string, AssetBar>();
  for (const { assetClass, value } of allocations?.assetClass ?? []) {
    const assetTypeKey = recEngineAssetClassToAssetType(assetClass);
    const known = assetTypes?.find((type) => type.assetTypeKey === assetTypeKey);
    if (!assetTypeKey || !known) continue;
    const bar = bars.get(assetTypeKey) ?? {
      assetTypeKey,
      displayName: known.displayName ?? '',
      amount: 0,
      color: known.ui?.color ?? {},
    };
    bars.set(assetTypeKey, { ...bar, amount: bar.amount + (value ?? 0) });
  }
  return bars;
};

/** Keeps the order of the previous bars. Asset types that are opted out stay, with an amount of 0. */
export const allocationsToAssetBars = (
  allocations: Allocations | Missing,
  data: AssetTypesQuery | Missing,
  blacklist: RecEngineAssetClass[],
  previous: AssetBar[] = [],
): AssetBar[] => {
  const bars = sumByType(allocations, data?.assetTypes);
  const kept = previous.flatMap((bar) => {
    const { assetTypeKey } = bar;
    return bars.get(assetTypeKey) ?? (isInBlacklist(blacklist, assetTypeKey) ? { ...bar, amount: 0 } : []);
  });
  const added = [...bars.values()].filter((bar) => !kept.includes(bar));
  return [...kept, ...added];
};

/** Share of each bar in whole percents that add up. */
export const getWholePercents = (bars: AssetBar[], amount: number) => {
  const rows = bars.map((bar) => ({ destination: bar.assetTypeKey, amount: bar.amount, percent: 0 }));
  // Reuses the split of a deposit, which is exact to hundredths.
  const hundredths = computeDestinationsFromTotalAmount(rows, amount ? sumDestinationsAmount(rows) / amount : 0);
  return hundredths.map((row) => row.amount);
};

export const areAssetClassAllocationsEqual = (some: Allocations | Missing, others: Allocations | Missing) => {
  if (some?.assetClass?.length !== others?.assetClass?.length) return false;
  const byClass = (allocations: Allocations | Missing) =>
    new Map(allocations?.assetClass?.map(({ assetClass, value }) => [assetClass, value]));
  const values = byClass(some);
  const otherValues = byClass(others);
  return values.size === otherValues.size && [...values].every(([key, value]) => otherValues.get(key) === value);
};

export const createDestinationsFromAllocations = (allocations: Allocations, deposit: number): FundingDestination[] =>
  (allocations.strategy ?? []).map(({ strategyKey, value }) => ({
    destination: strategyKey,
    amount: value ?? 0,
    percent: deposit ? (value ?? 0) / deposit : 0,
  }));
