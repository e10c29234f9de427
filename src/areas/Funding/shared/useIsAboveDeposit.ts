import { useState } from 'react';

import { findPage } from '../../../core/navigation/queries';
import { lookupScreens } from '../../../core/navigation/routeLists';
import { useStore } from '../../../core/store/hooks';
import { useNavigation } from '../../../navigation/hooks';
import { isFundingRoute } from '../engine/routes.data';

/**
 * Pages on which a new deposit discards nothing: the first one and the last ones. New investors open their account from
 * the first one, and then invest from a strategy's page above it.
 */
const ends = ['FundingV3/AccountPicker', 'FundingV3/Receipt', 'FundingV3/IRA/RolloverSuccess'];

const isUnfinished = (routeName: string) =>
  isFundingRoute(routeName) && !ends.includes(routeName) && !Object.hasOwn(lookupScreens, routeName);

/** Whether this page was opened during a deposit, directly or from other pages. */
export const useIsAboveDeposit = () => {
  const { getState } = useStore();
  const { key } = useNavigation().state;
  // Read only once, because a closing page is no longer among the open ones.
  const [isAbove] = useState(() => {
    const pages = findPage(getState().nav, '__SignedIn')?.routes ?? [];
    const place = pages.findIndex((page) => page.key === key);
    return pages.slice(0, Math.max(place, 0)).some(({ routeName }) => isUnfinished(routeName));
  });
  return isAbove;
};
