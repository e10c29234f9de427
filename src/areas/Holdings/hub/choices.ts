/*
 * Defines the hub's initial choices and turns the query result into the rows to display. The
 * holdings are selected by filter, sorted, searched and finally grouped. Sorting comes before
 * searching, so typing does not sort the list again.
 */
import { useMemo } from 'react';

import type { HoldingsHubQuery } from '../../../graphql/generated/typed/graphql';
import {
  type FilterOption,
  groupHoldings,
  type HubHolding,
  type HubRow,
  type PerformanceSortOption,
  searchHoldings,
  sortHoldings,
} from './hubList';

/** Search, filter, sort order and grouping of the list. */
export interface HubChoices {
  /**
   * Kept as typed, so the field can show the same text again.
   */
  search: string;
  filterOption: FilterOption;
  performanceSortOption: PerformanceSortOption;
  groupByStrategy: boolean;
  /** Strategies whose holdings are all visible. */
  expanded: Record<string, boolean>;
}

/**
 * A function, so that each call creates a new object.
 */
export const firstChoices = (): HubChoices => ({
  search: '',
  filterOption: 'userHoldings',
  performanceSortOption: { value: 'oneDayPerformance', sortStyle: 'ASC' },
  groupByStrategy: true,
  expanded: {},
});

/**
 * Shared constants, because a new empty array on each render would invalidate the memos below.
 */
const noHoldings: HubHolding[] = [];
const noOrder: string[] = [];

/** Each step has its own memo, so that a change repeats only the steps after it. */
export const useHubRows = (
  data: HoldingsHubQuery | undefined,
  { search, filterOption, performanceSortOption, groupByStrategy, expanded }: HubChoices,
): readonly HubRow[] => {
  const hub = data?.user?.holdingsPrototype;
  // The filter option is also the name of the field in the query result.
  const selectedHoldings = hub?.[filterOption] ?? noHoldings;
  const strategyKeyOrder = hub?.strategyKeyOrder ?? noOrder;
  const sorted = useMemo(
    () => sortHoldings({ performanceSortOption, selectedHoldings }),
    [performanceSortOption, selectedHoldings],
  );
  const found = useMemo(() => searchHoldings(sorted, search.toLowerCase()), [sorted, search]);
  // Expanding a strategy repeats only this step.
  return useMemo(
    () => (groupByStrategy ? groupHoldings(found, { strategyKeyOrder, expanded }) : found),
    [found, groupByStrategy, strategyKeyOrder, expanded],
  );
};
