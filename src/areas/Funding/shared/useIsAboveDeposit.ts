import { useState } from 'react';

import { findPage } from '../../../core/navigation/queries';
import { lookupScreens } from '../../../core/navigation/routeLists';
import { useStore } from '../../../core/store/hooks';
import { useNavigation } from '../../../navigation/hooks';
import { isFundingRoute } from '../engine/routes.data';

const isUnfinished = (routeName: string) =>
  isFundingRoute(routeName) && routeName !== 'FundingV3/Receipt' && !Object.hasOwn(lookupScreens, routeName);

/** Whether this page was opened during a deposit, directly or from other pages. */
export const useIsAboveDeposit = () => {
  const { getState } = useStore();
  const { key } = useNavigation().state;
  // Read only once, because a closing page is no longer among the open ones.
  const [isAbove] = useState(() => {
    const pages = findPage(getState().nav, '__SignedIn')?.routes ?? [];
    const below = pages.slice(
      0,
      Math.max(
        pages.findIndex((page) => page.key === key),
        0,
      ),
    );
    return below.some(({ routeName }) => isUnfinished(routeName));
  });
  return isAbove;
};
