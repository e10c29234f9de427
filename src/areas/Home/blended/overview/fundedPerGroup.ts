/*
 * Works out how many funded strategies each group of an account's list has, so that a skeleton can
 * be drawn with matching groups. The flag VELOR_MENU selects grouping by strategy grouping or by
 * asset, and each way reads its own fragment of the same account.
 */
import { VELOR_MENU } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { type FragmentType, getFragmentData } from '../../../../graphql/generated/typed';
import { AssetsFragment, groupByAsset, groupByStrategyGrouping, GroupingsFragment } from '../../account/assets/groups';

type Account = FragmentType<typeof AssetsFragment> & FragmentType<typeof GroupingsFragment>;

/** Numbers of strategies with money in them, one for each group of the account's list. */
export const useFundedPerGroup = (account?: Account | null) => {
  const usesGroupings = useFeatureFlag(VELOR_MENU, false);
  const groups = usesGroupings
    ? groupByStrategyGrouping(getFragmentData(GroupingsFragment, account)?.accountCapital?.strategyGroupingValues)
    : groupByAsset(getFragmentData(AssetsFragment, account)?.accountCapital?.assetValues);
  // A falsy value, such as 0 or null, counts as unfunded, and groups left with none are dropped:
  // groups with 2, 0 and 1 funded strategies give [2, 1]. Positions in the result therefore don't
  // match positions in groups.
  return groups.map(({ strategies }) => strategies.filter(({ value }) => value).length).filter(Boolean);
};
