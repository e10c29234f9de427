/*
 * Turns the current filters and the options offered by the service into one common shape,
 * `FilterList`, for each kind of filter. The drawer can then draw any kind without knowing how its
 * values are stored. Nothing here changes its input: `choose` returns a new object that copies the
 * other kinds and replaces its own, with undefined when nothing is left.
 */
import type { ActivityCenterFilter_QueryFragmentFragment } from '../../../../graphql/generated/typed/graphql';
import { Defined } from '../../../../utils/filters';
import type { ActivityArgumentFilters } from '../../shared/activityCenter/filters';

/** Filter options offered by the service. */
export type DisplayFilters = NonNullable<ActivityCenterFilter_QueryFragmentFragment['displayFilters']>;

/**
 * The drawer shows the filters in this order, and the type below is derived from it.
 */
export const filterKinds = ['account', 'date', 'category', 'strategy'] as const;
export type FilterKind = (typeof filterKinds)[number];

type FilterList = {
  /** Whether it restricts anything. */
  isSet: boolean;
  /** Short summary of the selection; undefined without a restriction. */
  summary?: string;
  /**
   * The position of a row is its identity: `choose` looks the same index up in the offered
   * entries, so rows must not be left out or reordered.
   */
  rows: { title: string; isSelected: boolean }[];
  /** Returns the filters with only these rows selected. No rows means no restriction. */
  choose: (indexes: number[]) => ActivityArgumentFilters;
};

/**
 * Takes the filters of all kinds, since `choose` has to carry the others over.
 */
type ListOf = (filters: ActivityArgumentFilters, offered: DisplayFilters) => FilterList;

type Offered = { displayName: string | null };

/**
 * Two accounts give "2 Accounts", a single one gives its own name, and none gives undefined.
 */
const summarize = (count: number, several: string, only?: Offered) =>
  count > 1 ? `${count} ${several}` : (only?.displayName ?? undefined);

/** For options with a single value each. */
const listOfValues = <Value extends string>(
  entries: (Offered & { value: Value | null })[],
  chosen: Value[] | undefined,
  several: string,
  choose: (chosen: { filter: Value[] } | undefined) => ActivityArgumentFilters,
): FilterList => ({
  isSet: chosen !== undefined,
  summary: summarize(
    chosen?.length ?? 0,
    several,
    entries.find(({ value }) => value === chosen?.[0]),
  ),
  rows: entries.map(({ displayName, value }) => ({
    title: displayName ?? '',
    isSelected: value !== null && Boolean(chosen?.includes(value)),
  })),
  choose: (indexes) => {
    // Entries without a value are dropped; if nothing remains, the filter becomes undefined rather
    // than an empty list.
    const filter = indexes.map((place) => entries[place]?.value).filter(Defined);
    return choose(filter.length ? { filter } : undefined);
  },
});

const accounts: ListOf = (filters, { accountTypeFilters }) =>
  listOfValues<string>(
    (accountTypeFilters ?? []).map(({ displayName, accountType }) => ({ displayName, value: accountType })),
    filters.accountTypeFilter?.filter,
    'Accounts',
    (accountTypeFilter) => ({ ...filters, accountTypeFilter }),
  );

const categories: ListOf = (filters, { externalActivityCategoryFilters }) =>
  listOfValues(
    (externalActivityCategoryFilters ?? []).map((entry) => ({ ...entry, value: entry.externalActivityCategory })),
    filters.externalActivityCategoryFilter?.filter,
    'Types',
    (externalActivityCategoryFilter) => ({ ...filters, externalActivityCategoryFilter }),
  );

const dates: ListOf = (filters, { dateRangeFilters }) => {
  const entries = dateRangeFilters ?? [];
  const chosen = filters.dateRangeFilter?.filter;
  // A range counts as chosen only if both ends are equal to the offered ones.
  const isChosen = ({ startDate, endDate }: (typeof entries)[number]) =>
    chosen !== undefined && startDate === chosen.startDate && endDate === chosen.endDate;
  return {
    isSet: chosen !== undefined,
    summary: entries.find(isChosen)?.displayName ?? undefined,
    rows: entries.map((entry) => ({ title: entry.displayName ?? '', isSelected: isChosen(entry) })),
    // An empty choice makes the index -1, which finds no entry, so both dates are undefined and
    // the restriction goes. An entry that lacks either date has the same effect.
    choose: ([index = -1]) => {
      const { startDate, endDate } = entries[index] ?? {};
      return { ...filters, dateRangeFilter: startDate && endDate ? { filter: { startDate, endDate } } : undefined };
    },
  };
};

const strategies: ListOf = (filters, { strategyFilters }) => {
  const entries = (strategyFilters ?? []).map(({ displayName, movementStrategyKeys }) => ({
    displayName,
    keys: movementStrategyKeys ?? [],
  }));
  // A strategy can stand for several keys, so the filter is a list of groups. The summary counts
  // groups, not keys: one group with two keys counts as one and shows the name of the strategy
  // that has the first key.
  const groups = filters.movementStrategyKeyFilter;
  const chosen = groups?.flatMap(({ movementStrategyKeys }) => movementStrategyKeys) ?? [];
  // A row is checked when all its keys are chosen, in whichever group they are. The length check
  // matters because `every` is true for an empty list, which would check a strategy without keys.
  return {
    isSet: groups !== undefined,
    summary: summarize(
      groups?.length ?? 0,
      'Strategies',
      entries.find(({ keys }) => chosen[0] !== undefined && keys.includes(chosen[0])),
    ),
    rows: entries.map(({ displayName, keys }) => ({
      title: displayName ?? '',
      isSelected: keys.length > 0 && keys.every((key) => chosen.includes(key)),
    })),
    // Builds one group per selected row, so keys that arrived together in one group are split by
    // strategy after the first press.
    choose: (indexes) => {
      const next = indexes.map((place) => ({ movementStrategyKeys: entries[place]?.keys ?? [] }));
      return { ...filters, movementStrategyKeyFilter: next.length ? next : undefined };
    },
  };
};

/**
 * The `Record` type makes a new kind fail to compile until it has a list here.
 */
export const filterLists: Record<FilterKind, ListOf> = {
  account: accounts,
  date: dates,
  category: categories,
  strategy: strategies,
};
