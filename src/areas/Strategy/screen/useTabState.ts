import { useCallback, useMemo, useState } from 'react';

import type { TabRoute } from '../../../design/widgets/tabs/TabView';

type TabState = {
  routes: TabRoute[];
  index: number;
  /** The section that the list of the tab should show. */
  targetSectionId?: string | null;
};

const areAlike = (one: TabRoute[], other: TabRoute[]) =>
  one.length === other.length &&
  one.every(({ key, title }, at) => key === other[at]!.key && title === other[at]!.title);

/**
 * The tabs that the service offers, and the one that the investor has chosen: that stays when others come or go. What
 * the page was opened with is followed anew when it changes. A page that is drawn again starts where it was.
 */
export const useTabState = ({ routes, index, targetSectionId }: TabState, chosenBefore?: string) => {
  const [tabState, setTabState] = useState<TabState>(() => {
    const place = routes.findIndex(({ key }) => key === chosenBefore);
    return place < 0 ? { routes, index, targetSectionId } : { routes, index: place };
  });
  const [asked, setAsked] = useState({ index, targetSectionId });
  const setTabIndex = useCallback(
    (chosen: number, section?: string | null) =>
      setTabState((held) =>
        held.index === chosen && (held.targetSectionId ?? undefined) === (section ?? undefined)
          ? held
          : { ...held, index: chosen, targetSectionId: section },
      ),
    [],
  );

  if (!areAlike(tabState.routes, routes)) {
    const shown = tabState.routes[tabState.index]?.key;
    const place = routes.findIndex(({ key }) => key === shown);
    setTabState({ ...tabState, routes, index: Math.max(place, 0) });
  }
  if (asked.index !== index || asked.targetSectionId !== targetSectionId) {
    setAsked({ index, targetSectionId });
    setTabIndex(index, asked.targetSectionId === targetSectionId ? undefined : targetSectionId);
  }
  return useMemo(() => ({ tabState, setTabIndex }), [tabState, setTabIndex]);
};
