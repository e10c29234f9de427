import type { ActivityCenterInput, ExternalActivityCategory } from '../../../../graphql/generated/schema';

type Chosen<Value> = { filter: Value };

/** Filters chosen by the investor. A missing filter restricts nothing. */
export type ActivityArgumentFilters = {
  accountTypeFilter?: Chosen<string[]>;
  dateRangeFilter?: Chosen<{ startDate: string; endDate: string }>;
  externalActivityCategoryFilter?: Chosen<ExternalActivityCategory[]>;
  /** One entry for each strategy that was chosen; it can have several keys. */
  movementStrategyKeyFilter?: { movementStrategyKeys: string[] }[];
  limit?: number;
};

export const toArguments = (filters: ActivityArgumentFilters): ActivityCenterInput => ({
  accountTypeFilter: filters.accountTypeFilter?.filter as ActivityCenterInput['accountTypeFilter'],
  dateRangeFilter: filters.dateRangeFilter?.filter,
  externalActivityCategoryFilter: filters.externalActivityCategoryFilter?.filter,
  movementStrategyKeyFilter: filters.movementStrategyKeyFilter?.flatMap((group) => group.movementStrategyKeys),
  limit: filters.limit,
});

export const countFilters = (filters: ActivityArgumentFilters) =>
  (filters.accountTypeFilter?.filter.length ?? 0) +
  (filters.externalActivityCategoryFilter?.filter.length ?? 0) +
  (filters.movementStrategyKeyFilter?.length ?? 0) +
  (filters.dateRangeFilter?.filter ? 1 : 0);

export const withoutEmptyGroups = (filters: ActivityArgumentFilters): ActivityArgumentFilters => ({
  ...filters,
  movementStrategyKeyFilter: filters.movementStrategyKeyFilter?.filter((group) => group.movementStrategyKeys.length),
});
