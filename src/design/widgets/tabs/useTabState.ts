import { useMemo, useState } from 'react';

import type { TabRoute } from './TabView';

/** What a tab view needs: the tabs and which one shows. */
export const useTabState = <Route extends TabRoute>(initialRoutes: Route[], initialIndex = 0) => {
  const [index, setTabIndex] = useState(initialIndex);
  const [routes, setRoutes] = useState(initialRoutes);
  const tabState = useMemo(() => ({ index, routes }), [index, routes]);
  return { tabState, setTabIndex, setRoutes };
};
