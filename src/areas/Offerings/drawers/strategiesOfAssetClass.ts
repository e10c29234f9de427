import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';

type Listed = { strategyKey: string; assetType?: string | null };

type Choice = {
  assetType?: string | null;
  /** The one that is asked about. */
  strategyKey?: string | null;
  /** Puts that one first or last. */
  sortStrategies?: string | null;
};

/** Which strategies of an asset class are listed, and in which order. The record of cash is the app's own. */
export const strategiesOfAssetClass = <Info extends Listed>(
  infos: readonly Info[],
  cash: Info,
  { assetType, strategyKey, sortStrategies }: Choice,
) => {
  const listed = [...infos.filter((info) => info.strategyKey !== CASH_STRATEGY), cash].filter(
    (info) => info.assetType === assetType,
  );
  if (sortStrategies !== 'asc' && sortStrategies !== 'desc') return listed;
  const own = listed.filter((info) => info.strategyKey === strategyKey);
  const others = listed.filter((info) => info.strategyKey !== strategyKey);
  return sortStrategies === 'asc' ? [...own, ...others] : [...others, ...own];
};
