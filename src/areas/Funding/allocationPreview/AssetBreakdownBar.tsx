import { useMemo } from 'react';

import { useTheme } from '../../../design/foundations/theme/useTheme';
import { getColorProps } from '../../../design/server/uiColor';
import { useAssetBreakdownBarQuery } from '../../../graphql/generated/operations';
import { useAssetColors } from '../../Offerings/shared/assetTypeColor';
import type { StrategyAmount } from '../aLaCarte/strategyAmounts';
import { StackedBar } from '../shared/StackedBar';

/** Share of an asset type in the whole. */
export type AssetShare = { assetTypeKey?: string; percent: number; color: string };

/** Shares by asset type, in the order in which the types first appear. */
export const useAssetBarAssets = (amounts: StrategyAmount[]): AssetShare[] => {
  const { mode } = useTheme();
  const colorOf = useAssetColors();
  const { data } = useAssetBreakdownBarQuery();
  return useMemo(() => {
    if (!data) return [];
    const types = new Map(
      data.assetTypes?.flatMap((type) =>
        (type.strategies ?? []).map(({ strategyKey }) => [strategyKey, type] as const),
      ),
    );
    const shares = new Map<string | undefined, { sum: number; color: string }>();
    for (const { strategyKey, amount } of amounts) {
      const type = types.get(strategyKey);
      const key = type?.assetTypeKey ?? undefined;
      const color = colorOf(key, type?.ui?.color && getColorProps(type.ui.color, mode)) || '';
      const share = shares.get(key) ?? { sum: 0, color };
      shares.set(key, { ...share, sum: share.sum + amount });
    }
    const total = amounts.reduce((sum, { amount }) => sum + amount, 0);
    return [...shares].map(([assetTypeKey, { sum, color }]) => ({
      assetTypeKey,
      color,
      percent: total ? sum / total : 0,
    }));
  }, [data, amounts, mode, colorOf]);
};

export const AssetBreakdownBar = ({ assets }: { assets: AssetShare[] }) => (
  <StackedBar
    height={16}
    shares={assets.map(({ assetTypeKey = '', percent, color }) => ({
      key: assetTypeKey,
      share: percent,
      color: color || undefined,
    }))}
  />
);
