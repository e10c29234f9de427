import { lookupScreens } from '../../../core/navigation/routeLists';
import { useIsAbovePage } from '../../../navigation/hooks';
import { isFundingRoute } from '../engine/routes.data';

/**
 * Pages on which a new deposit discards nothing: the first one and the last ones. New investors open their account from
 * the first one, and then invest from a strategy's page above it.
 */
const ends = ['FundingV3/AccountPicker', 'FundingV3/Receipt', 'FundingV3/IRA/RolloverSuccess'];

const isUnfinished = (routeName: string) =>
  isFundingRoute(routeName) && !ends.includes(routeName) && !Object.hasOwn(lookupScreens, routeName);

/**
 * Whether this page was opened during a deposit, directly or from other pages. Hide everything that starts another
 * deposit then: it would discard the open one.
 */
export const useIsAboveDeposit = () => useIsAbovePage(isUnfinished);
