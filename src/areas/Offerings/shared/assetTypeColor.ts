import { generalLogger } from '../../../core/reporting/loggers';
import { ownValue } from '../../../sdui/json';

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

/** The key of the theme's asset colours under which a strategy is shown. */
export const useAssetTypeColorFromStrategyKey = (strategyKey: string) => {
  const color = ownValue<string>(BY_STRATEGY, strategyKey);
  if (!color) {
    generalLogger.error(`Cannot find asset type color from strategyKey ${strategyKey}, returning stocks`);
  }
  return color ?? 'stocks';
};
