import { useCallback, useMemo, useState } from 'react';

import type { TabRoute } from '../../../design/widgets/tabs/TabView';

type TabState = {
  routes: TabRoute[];
  index: number;
  /** The section that the list of the tab should show. */
  targetSectionId?: string | null;
};

const areSameTabs = (one: TabRoute[], other: TabRoute[]) =>
  one.length === other.length &&
  one.every(({ key, title }, at) => key === other[at]!.key && title === other[at]!.title);

/**
 * Tabs from the service, and the selected one, which stays selected when other tabs come or go. New route params select
 * their tab again. A remounted page starts at the tab that was selected before.
 */
export const useTabState = ({ routes, index, targetSectionId }: TabState, previousTab?: string) => {
  const [tabState, setTabState] = useState<TabState>(() => {
    const tabIndex = routes.findIndex(({ key }) => key === previousTab);
    return tabIndex < 0 ? { routes, index, targetSectionId } : { routes, index: tabIndex };
  });
  const [requested, setRequested] = useState({ index, targetSectionId });
  const setTabIndex = useCallback(
    (chosen: number, section?: string | null) =>
      setTabState((current) =>
        current.index === chosen && (current.targetSectionId ?? undefined) === (section ?? undefined)
          ? current
          : { ...current, index: chosen, targetSectionId: section },
      ),
    [],
  );

  if (!areSameTabs(tabState.routes, routes)) {
    const shown = tabState.routes[tabState.index]?.key;
    const tabIndex = routes.findIndex(({ key }) => key === shown);
    setTabState({ ...tabState, routes, index: Math.max(tabIndex, 0) });
  }
  if (requested.index !== index || requested.targetSectionId !== targetSectionId) {
    setRequested({ index, targetSectionId });
    setTabIndex(index, requested.targetSectionId === targetSectionId ? undefined : targetSectionId);
  }
  return useMemo(() => ({ tabState, setTabIndex }), [tabState, setTabIndex]);
};
