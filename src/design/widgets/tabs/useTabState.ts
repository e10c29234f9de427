import { useMemo, useState } from 'react';

import type { TabRoute } from './TabView';

/** State for a tab view: the tabs and the selected index. */
export const useTabState = <Route extends TabRoute>(initialRoutes: Route[], initialIndex = 0) => {
  const [index, setTabIndex] = useState(initialIndex);
  const [routes, setRoutes] = useState(initialRoutes);
  const tabState = useMemo(() => ({ index, routes }), [index, routes]);
  return { tabState, setTabIndex, setRoutes };
};
