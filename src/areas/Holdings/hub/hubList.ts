import { getFragmentData, graphql } from '../../../graphql/generated/typed';
import type { HoldingsHubQuery } from '../../../graphql/generated/typed/graphql';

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
    if (one && other) return direction * one.localeCompare(other);
    // One without a ticker is last in both directions.
    return Number(!one) - Number(!other);
  };

const byPerformance =
  (column: Exclude<SortColumn, 'ticker'>, direction: number): Compare =>
  (a, b) => {
    const [one, other] = [a, b].map((holding) => figuresOf(holding).performanceData?.[column] ?? 0);
    return direction * (other! - one!);
  };

interface Selected<Holdings> {
  performanceSortOption: PerformanceSortOption;
  selectedHoldings: Holdings;
}

/** In a list of its own. */
export const sortHoldings = ({
  performanceSortOption: { value, sortStyle },
  selectedHoldings,
}: Selected<readonly HubHolding[]>) => {
  const direction = sortStyle === 'DESC' ? -1 : 1;
  return [...selectedHoldings].sort(value === 'ticker' ? byTicker(direction) : byPerformance(value, direction));
};

/** Those whose ticker or name begins with a text, given in small letters. */
export const searchHoldings = (holdings: readonly HubHolding[], search: string) =>
  search
    ? holdings.filter(({ displayData }) =>
        [displayData?.ticker, displayData?.displayName].some((text) => text?.toLowerCase().startsWith(search)),
      )
    : holdings;

/** How many of a strategy are seen until somebody asks for all. */
const FEW = 5;

interface Grouping {
  strategyKeyOrder: readonly string[];
  /** The strategies of which all holdings are seen. */
  expanded: Readonly<Record<string, boolean>>;
}

export const groupHoldings = (holdings: readonly HubHolding[], { strategyKeyOrder, expanded }: Grouping): HubRow[] => {
  const groups = new Map<string, HubHolding[]>(strategyKeyOrder.map((key) => [key, []]));
  for (const holding of holdings) {
    const strategyKey = holding.strategyKey ?? '';
    const group = groups.get(strategyKey);
    if (group) group.push(holding);
    else groups.set(strategyKey, [holding]);
  }
  return [...groups].flatMap(([strategyKey, group]): HubRow[] => {
    if (!group.length) return [];
    const isExpanded = expanded[strategyKey] ?? false;
    return [
      { type: 'strategy-header', strategyKey },
      ...(isExpanded ? group : group.slice(0, FEW)),
      ...(group.length > FEW
        ? [{ type: 'strategy-footer' as const, strategyKey, isExpanded, totalHoldings: group.length }]
        : []),
    ];
  });
};
