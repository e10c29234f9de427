import { compareTexts } from '../../../core/format/compareTexts';
import { numberFormat } from '../../../core/format/numberFormat';
import type { AccountQuery, AssetTypesQuery } from '../../../graphql/generated/operations';
import type { StrategyLiquidityQuery } from '../../../graphql/generated/typed/graphql';

type AssetType = NonNullable<NonNullable<AssetTypesQuery['assetTypes']>[number]>;
type AssetStrategy = NonNullable<NonNullable<AssetType['strategies']>[number]>;

export const HIGH = 1;
export const LOW = 0;

export type HeldStrategy = {
  strategyKey: string;
  displayName: string;
  subtitle: string;
  value: number;
  /** Position of its asset type. */
  assetOrder: number;
  liquidity: number;
  iconBackgroundColor?: NonNullable<AssetType['ui']>['iconBackgroundColor'];
  icon?: AssetStrategy['icon'];
  /** Set for a strategy with several icons. */
  icons?: object[];
};

/** Groups an account's strategies by liquidity. Strategies without an asset type form a group of their own. */
export const getStrategiesByLiquidity = (
  account?: AccountQuery,
  assetTypes?: AssetTypesQuery,
  strategyLiquidity?: StrategyLiquidityQuery,
) => {
  const entries = new Map<string, HeldStrategy>();
  for (const { strategyKey, value, info } of account?.account?.accountCapital?.strategyCapital ?? []) {
    entries.set(strategyKey, {
      strategyKey,
      displayName: info?.displayName ?? '',
      subtitle: `Balance ${numberFormat.formatAsBalance(value)}`,
      value: value ?? 0,
      assetOrder: Number.POSITIVE_INFINITY,
      liquidity: Number.POSITIVE_INFINITY,
    });
  }
  const liquidityOf = (key: string) =>
    strategyLiquidity?.strategyInfos?.find((info) => info?.strategyKey === key)?.characteristics?.liquidity ?? HIGH;
  for (const { order, strategies, ui } of assetTypes?.assetTypes ?? []) {
    for (const { strategyKey, icon, icons } of strategies ?? []) {
      const entry = entries.get(strategyKey);
      if (!entry) continue;
      entries.set(strategyKey, {
        ...entry,
        assetOrder: order ?? Number.POSITIVE_INFINITY,
        iconBackgroundColor: ui?.iconBackgroundColor,
        icon,
        icons: icons?.length ? (icons as object[]) : undefined,
        liquidity: liquidityOf(strategyKey),
      });
    }
  }
  const groups = new Map<number, HeldStrategy[]>();
  for (const entry of entries.values()) {
    groups.set(entry.liquidity, [...(groups.get(entry.liquidity) ?? []), entry]);
  }
  return groups;
};

type Ranked = Pick<HeldStrategy, 'assetOrder' | 'value' | 'displayName'>;

export const sortByAssetThenValue = (a: Ranked, b: Ranked) => {
  if (a.assetOrder !== b.assetOrder) return a.assetOrder < b.assetOrder ? -1 : 1;
  return b.value - a.value || compareTexts(a.displayName, b.displayName);
};
