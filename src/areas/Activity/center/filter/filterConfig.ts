/*
 * Maps each kind of filter to its labels and its icon for light and dark themes.
 */
import { getPublicAWSUrl } from '../../../../core/rest/contentUrls';
import type { FilterKind } from './filterLists';

const labels: Record<FilterKind, [filterLabel: string, allLabel: string]> = {
  account: ['Account', 'All Accounts'],
  date: ['Date', 'All Time'],
  category: ['Type', 'All Types'],
  strategy: ['Strategy', 'All Strategies'],
};

/** The words and the icon of a filter. */
export const getFilterConfig = (kind: FilterKind) => {
  const [filterLabel, allLabel] = labels[kind];
  // The kind is part of the file name: "date" gives `ac_filter_date_light.svg`, so renaming a kind
  // also changes its icons.
  const iconAssetUri = {
    light: getPublicAWSUrl(`ac_filter_${kind}_light.svg`),
    dark: getPublicAWSUrl(`ac_filter_${kind}_dark.svg`),
  };
  return { filterLabel, allLabel, iconAssetUri };
};
