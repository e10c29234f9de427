/*
 * Derives the page's types from the generated GraphQL operations, so a change in the query shows
 * up as type errors in the components.
 */
import type {
  FeesScheduleScreenQuery,
  StrategyExpensesDataFieldsFragment,
} from '../../../graphql/generated/operations';

export type FeesScheduleContent = NonNullable<FeesScheduleScreenQuery['feesSchedule']>;

/** Fees of one strategy. */
export type StrategyFeeData = StrategyExpensesDataFieldsFragment;

export type StrategyExpenses = NonNullable<StrategyFeeData['strategyExpenses']>;

export type LabelValue = { label: string | null; value: string | null };
