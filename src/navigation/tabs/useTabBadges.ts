import { port } from '../../core/port';
import { useBadges } from '../../design/widgets/badges/badgeContext';
import type { NavigationArea, TabName } from '../area';

export const badgesOf = (areas: NavigationArea[], tab: TabName) => areas.flatMap(({ badges }) => badges?.[tab] ?? []);

export const getTabBadges = port<(tab: TabName) => readonly string[]>('getTabBadges');

/** Ids of the tab's active badges. */
export const useTabBadges = (tab: TabName) => {
  const { active } = useBadges();
  return getTabBadges(tab).filter((id) => active.has(id));
};
