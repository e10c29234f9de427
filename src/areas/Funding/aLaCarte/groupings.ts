import { useMemo } from 'react';

import { type ALaCarteUiQuery, useALaCarteUiQuery } from '../../../graphql/generated/operations';
import type { FundingV3State } from '../shared/fundingState';
import type { PickerStrategy } from '../shared/strategyPicker';

export type StrategyRow = PickerStrategy & {
  /** Dollars that the account holds in it. */
  currentBalance: number;
};

export type StrategyGrouping = { name: string; key: string; strategies: StrategyRow[] };

type AssetType = NonNullable<ALaCarteUiQuery['assetTypes']>[number];
type Grouping = NonNullable<NonNullable<ALaCarteUiQuery['strategyGroupings']>['strategyGroupings']>[number];
type Group = Pick<AssetType, 'displayName' | 'strategies'> & {
  ui: Pick<NonNullable<AssetType['ui']>, 'iconBackgroundColor'> | null;
};
type SourceType = FundingV3State['sourceType'];

const toRows = (
  { ui, strategies }: Group,
  account: ALaCarteUiQuery['account'],
  sourceType: SourceType,
): StrategyRow[] =>
  (strategies ?? []).map(({ strategyKey, displayName, subtitle, icon, icons }) => {
    const own = account?.strategies?.find((entry) => entry.strategyKey === strategyKey);
    return {
      strategyKey,
      name: displayName ?? '',
      subtitle: subtitle ?? '',
      icon,
      icons: icons?.length ? (icons as object[]) : undefined,
      color: ui?.iconBackgroundColor ?? { default: 'transparent' },
      // Cash can't be put into cash.
      eligible: (own?.isEligible ?? true) && !(strategyKey === 'cash' && sourceType === 'cash'),
      currentBalance: own?.value ?? 0,
    };
  });

const useGroupings = <Listed extends Group>(
  accountId: string,
  sourceType: SourceType,
  listOf: (data: ALaCarteUiQuery) => Listed[] | null | undefined,
  keyOf: (group: Listed) => string | null,
) => {
  const { data } = useALaCarteUiQuery({ variables: { accountId } });
  return useMemo(
    () =>
      ((data && listOf(data)) ?? []).map((group): StrategyGrouping => ({
        name: group.displayName ?? '',
        key: keyOf(group) ?? '',
        strategies: toRows(group, data?.account ?? null, sourceType),
      })),
    [data, sourceType, listOf, keyOf],
  );
};

const assetTypesOf = ({ assetTypes }: ALaCarteUiQuery) => assetTypes;
const assetTypeKeyOf = ({ assetTypeKey }: AssetType) => assetTypeKey;
const groupingsOf = ({ strategyGroupings }: ALaCarteUiQuery) => strategyGroupings?.strategyGroupings;
const groupingKeyOf = ({ strategyGroupingKey }: Grouping) => strategyGroupingKey;

/** Strategies to pick from, by asset type. */
export const useALaCarteAssets = (accountId: string, sourceType?: SourceType) =>
  useGroupings(accountId, sourceType, assetTypesOf, assetTypeKeyOf);

/** Strategies to pick from, by the groups of the menu. */
export const useALaCarteStrategyGroupings = (accountId: string, sourceType?: SourceType) =>
  useGroupings(accountId, sourceType, groupingsOf, groupingKeyOf);
