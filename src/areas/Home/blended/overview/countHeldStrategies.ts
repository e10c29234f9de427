/*
 * Counts distinct strategies across the accounts of an overview result. The fragments have to be
 * unwrapped from the outside in, in the order in which the components nest them, because each call
 * reveals only the fields of its own fragment.
 */
import { type FragmentType, getFragmentData } from '../../../../graphql/generated/typed';
import { Defined } from '../../../../utils/filters';
import { CASH_STRATEGY } from '../../../Strategy/shared/strategyInfo';
import { AssetsFragment, groupByAsset } from '../../account/assets/groups';
import { AccountsFragment } from './AccountsOverview';
import { CapitalOverviewFragment } from './BlendedHomeCapitalOverview';
import { BlendedHomeCapitalOverviewFragment } from './BlendedHomeCapitalOverviewContainer';

/** Number of strategies, without cash, that hold money in any account. */
export const countHeldStrategies = (overview: FragmentType<typeof BlendedHomeCapitalOverviewFragment>) => {
  const query = getFragmentData(BlendedHomeCapitalOverviewFragment, overview);
  const { user } = getFragmentData(CapitalOverviewFragment, query);
  const accounts = getFragmentData(AccountsFragment, user)?.accounts?.filter(Defined) ?? [];
  const funded = accounts
    .flatMap((account) => groupByAsset(getFragmentData(AssetsFragment, account).accountCapital?.assetValues))
    .flatMap(({ strategies }) => strategies)
    .filter(({ strategyKey, value }) => value && strategyKey !== CASH_STRATEGY);
  // The set makes a strategy held in several accounts count once: keys A and B in one account and
  // B and C in another give four entries, but a size of 3.
  return new Set(funded.map(({ strategyKey }) => strategyKey)).size;
};
