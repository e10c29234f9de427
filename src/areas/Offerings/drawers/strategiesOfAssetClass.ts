import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';

type Listed = { strategyKey: string; assetType?: string | null };

type Choice = {
  assetType?: string | null;
  /** Strategy that the drawer is about. */
  strategyKey?: string | null;
  /** Position of that strategy in the list. */
  sortStrategies?: string | null;
};

/** Sorted strategies of an asset class. Cash has a record made by the app. */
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
