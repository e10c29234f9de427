import { useCallback } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { getThemedColor_PREFER_THE_HOOK } from '../../../design/foundations/theme/palettes';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { ownValue } from '../../../utils/json';

const BY_ASSET_TYPE = {
  Cash: 'cash',
  Stocks: 'stocks',
  Bonds: 'bonds',
  Cryptocurrencies: 'crypto',
  RealEstate: 'realEstate',
  PrivateCredit: 'credit',
  VentureCapital: 'venture',
} as const;

const BY_STRATEGY = {
  corestone: 'stocks',
  uplands: 'stocks',
  farwater: 'stocks',
  'velor-passive': 'stocks',
  'apollo-real-estate': 'realEstate',
  'apollo-credit': 'credit',
  'carlyle-credit': 'credit',
  coinvault: 'crypto',
  'ark-ventures': 'venture',
  steadyline: 'bonds',
} as const;

const createColorLookup = (table: Record<string, string>, kind: string) => (key: string) => {
  const color = ownValue(table, key);
  if (!color) generalLogger.error(`Cannot find asset type color from ${kind} ${key}, returning stocks`);
  return color ?? 'stocks';
};

/** Theme color key of an asset type. */
export const useAssetTypeColorFromAssetType = createColorLookup(BY_ASSET_TYPE, 'assetType');

/** Theme color key of a strategy. */
export const useAssetTypeColorFromStrategyKey = createColorLookup(BY_STRATEGY, 'strategyKey');

/**
 * Color of an asset type in charts: the theme's, which has enough contrast in both modes, or the service's for types
 * that the theme lacks.
 */
export const useAssetColors = () => {
  const { mode, colors } = useTheme();
  return useCallback(
    <ServiceColor extends string | null | undefined>(
      assetType: string | null | undefined,
      serviceColor: ServiceColor,
    ) => {
      const themeColor = BY_ASSET_TYPE[assetType as keyof typeof BY_ASSET_TYPE];
      return themeColor ? getThemedColor_PREFER_THE_HOOK(`assets.${themeColor}.core`, mode, colors) : serviceColor;
    },
    [mode, colors],
  );
};
