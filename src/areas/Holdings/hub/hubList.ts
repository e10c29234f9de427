/*
 * Sorts, searches and groups the holdings of the hub without changing its input. Grouping produces
 * one flat list in which headers and footers stand between the holdings. It keeps the order it
 * receives within each group, so sorting has to happen before it.
 */
import { compareTexts } from '../../../core/format/compareTexts';
import { getFragmentData, graphql } from '../../../graphql/generated/typed';
import type { HoldingsHubQuery } from '../../../graphql/generated/typed/graphql';

/**
 * The comparators read their values through this fragment. Its performance fields have the same
 * names as the sort columns, so a new column has to be added in both places.
 */
const HoldingsHub_SortData = graphql(`
  fragment HoldingsHub_SortData on HoldingData {
    displayData {
      id
      ticker
    }
    performanceData {
      id
      oneDayPerformance
      oneMonthPerformance
      ytdPerformance
    }
  }
`);

type Hub = NonNullable<NonNullable<HoldingsHubQuery['user']>['holdingsPrototype']>;
/**
 * Taken from the user's holdings but also used for all holdings, which works because the query
 * selects the same fields for both.
 */
export type HubHolding = NonNullable<Hub['userHoldings']>[number];

export type SortColumn = 'ticker' | 'oneDayPerformance' | 'oneMonthPerformance' | 'ytdPerformance';

/** "ASC" is A to Z, but the best performance first. */
export interface PerformanceSortOption {
  value: SortColumn;
  sortStyle: 'ASC' | 'DESC';
}

export type FilterOption = 'userHoldings' | 'allHoldings';

export interface StrategyHeader {
  type: 'strategy-header';
  strategyKey: string;
}

export interface StrategyFooter {
  type: 'strategy-footer';
  strategyKey: string;
  isExpanded: boolean;
  totalHoldings: number;
}

export type HubRow = HubHolding | StrategyHeader | StrategyFooter;

const figuresOf = (holding: HubHolding) => getFragmentData(HoldingsHub_SortData, holding);

type Compare = (a: HubHolding, b: HubHolding) => number;

const byTicker =
  (direction: number): Compare =>
  (a, b) => {
    const [one, other] = [a, b].map((holding) => figuresOf(holding).displayData?.ticker);
    // The direction applies only if both tickers exist. Otherwise the flags decide: if only the
    // first is missing, 1 - 0 moves it behind the second, whatever the direction. An empty ticker
    // counts as missing.
    if (one && other) return direction * compareTexts(one, other);
    // Holdings without a ticker come last in both directions.
    return Number(!one) - Number(!other);
  };

const byPerformance =
  (column: Exclude<SortColumn, 'ticker'>, direction: number): Compare =>
  (a, b) => {
    // A missing figure counts as 0 and so ranks between gains and losses.
    const [one, other] = [a, b].map((holding) => figuresOf(holding).performanceData?.[column] ?? 0);
    // Ascending puts the larger value first: for 0.2 and -0.1 the result is -0.3, which keeps the
    // gain in front. A direction of -1 turns this into 0.3.
    return direction * (other! - one!);
  };

interface Selected<Holdings> {
  performanceSortOption: PerformanceSortOption;
  selectedHoldings: Holdings;
}

/** Returns a sorted copy. */
export const sortHoldings = ({
  performanceSortOption: { value, sortStyle },
  selectedHoldings,
}: Selected<readonly HubHolding[]>) => {
  const direction = sortStyle === 'DESC' ? -1 : 1;
  // The array belongs to the query result and sort works in place, hence the copy.
  return [...selectedHoldings].sort(value === 'ticker' ? byTicker(direction) : byPerformance(value, direction));
};

/** Holdings whose ticker or name begins with the search text, given in lower case. */
export const searchHoldings = (holdings: readonly HubHolding[], search: string) =>
  search
    ? holdings.filter(({ displayData }) =>
        [displayData?.ticker, displayData?.displayName].some((text) => text?.toLowerCase().startsWith(search)),
      )
    : holdings;

/** Number of holdings visible per strategy until it is expanded. */
const MAX_COLLAPSED = 5;

interface Grouping {
  strategyKeyOrder: readonly string[];
  /** Strategies whose holdings are all visible. */
  expanded: Readonly<Record<string, boolean>>;
}

/**
 * Distributes the holdings over their strategies, then writes out each group as a header, its
 * visible holdings and, if needed, a footer.
 */
export const groupHoldings = (holdings: readonly HubHolding[], { strategyKeyOrder, expanded }: Grouping): HubRow[] => {
  // A Map iterates in insertion order. Creating the listed strategies first fixes their order, and
  // unlisted ones are appended as they turn up.
  const groups = new Map<string, HubHolding[]>(strategyKeyOrder.map((key) => [key, []]));
  for (const holding of holdings) {
    // Holdings without a strategy key share one group.
    const strategyKey = holding.strategyKey ?? '';
    const group = groups.get(strategyKey);
    if (group) group.push(holding);
    else groups.set(strategyKey, [holding]);
  }
  return [...groups].flatMap(([strategyKey, group]): HubRow[] => {
    // Listed strategies without holdings, for example after a search, get no header.
    if (!group.length) return [];
    const isExpanded = expanded[strategyKey] ?? false;
    // The footer depends on the size of the group, not on its state, so an expanded group can be
    // collapsed again. Six holdings give seven rows when collapsed and eight when expanded. The
    // total counts only the holdings passed in, so it shrinks with a search.
    return [
      { type: 'strategy-header', strategyKey },
      ...(isExpanded ? group : group.slice(0, MAX_COLLAPSED)),
      ...(group.length > MAX_COLLAPSED
        ? [{ type: 'strategy-footer' as const, strategyKey, isExpanded, totalHoldings: group.length }]
        : []),
    ];
  });
};
