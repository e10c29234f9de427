import { compareTexts } from '../../../../core/format/compareTexts';
import { UiColor_Fragment } from '../../../../design/server/uiColor';
import { type DocumentType, type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { Defined } from '../../../../utils/filters';
import { type StrategyCapital, StrategyCapitalFragment } from './strategyCapital';

const AssetColorFragment = graphql(`
  fragment AccountViewStrategyRow_AssetValueFragment on AssetValue {
    iconBackgroundColor {
      ...UiColor_Fragment
    }
  }
`);

export const AssetsFragment = graphql(`
  fragment BlendedHomeAccountViewAssetsListCapital_CoreAccountFragment on CoreAccount {
    accountCapital(options: $accountCapitalOptions) {
      id
      assetValues {
        assetTypeKey
        assetDisplayName
        assetStrategyCapitals {
          ...AccountViewStrategyRow_StrategyCapitalFragment
        }
        ...AccountViewStrategyRow_AssetValueFragment
        order
        value
      }
    }
  }
`);

const GroupingColorFragment = graphql(`
  fragment AccountViewStrategyRow_StrategyGroupingValueFragment on StrategyGroupingValue {
    iconBackgroundColor {
      ...UiColor_Fragment
    }
  }
`);

export const GroupingsFragment = graphql(`
  fragment BlendedHomeAccountViewStrategyGroupingListCapital_CoreAccountFragment on CoreAccount {
    accountCapital(options: $accountCapitalOptions) {
      id
      strategyGroupingValues {
        strategyGroupingKey
        strategyGroupingDisplayName
        strategyGroupStrategyCapitals {
          ...AccountViewStrategyRow_StrategyCapitalFragment
        }
        ...AccountViewStrategyRow_StrategyGroupingValueFragment
        order
        value
      }
    }
  }
`);

type Capital<Fragment extends typeof AssetsFragment | typeof GroupingsFragment> = NonNullable<
  DocumentType<Fragment>['accountCapital']
>;

interface Ranked {
  value: number | null;
  order?: number | null;
}

/** Largest value first, then the order given by the service. */
const byValue = (a: Ranked, b: Ranked) => (b.value ?? 0) - (a.value ?? 0) || (a.order ?? 0) - (b.order ?? 0);

const nameOf = ({ info }: StrategyCapital) => info?.displayName ?? '';

const byValueAndName = (a: StrategyCapital, b: StrategyCapital) => byValue(a, b) || compareTexts(nameOf(a), nameOf(b));

interface Group extends Ranked {
  key: string | null;
  name: string | null;
  color: FragmentType<typeof UiColor_Fragment> | null;
  strategies: readonly (FragmentType<typeof StrategyCapitalFragment> | null)[] | null;
}

const inOrder = (groups: Group[]) =>
  groups.sort(byValue).map(({ key, name, color, strategies }) => ({
    key,
    name: name ?? '',
    color: getFragmentData(UiColor_Fragment, color),
    strategies: [...getFragmentData(StrategyCapitalFragment, (strategies ?? []).filter(Defined))].sort(byValueAndName),
  }));

export const groupByAsset = (assets?: Capital<typeof AssetsFragment>['assetValues']) =>
  inOrder(
    (assets ?? []).filter(Defined).map((asset) => ({
      ...asset,
      key: asset.assetTypeKey,
      name: asset.assetDisplayName,
      color: getFragmentData(AssetColorFragment, asset).iconBackgroundColor,
      strategies: asset.assetStrategyCapitals,
    })),
  );

export const groupByStrategyGrouping = (groupings?: Capital<typeof GroupingsFragment>['strategyGroupingValues']) =>
  inOrder(
    (groupings ?? []).filter(Defined).map((grouping) => ({
      ...grouping,
      key: grouping.strategyGroupingKey,
      name: grouping.strategyGroupingDisplayName,
      color: getFragmentData(GroupingColorFragment, grouping).iconBackgroundColor,
      strategies: grouping.strategyGroupStrategyCapitals,
    })),
  ).filter(({ strategies }) => strategies.length > 0);
