import type { FundingRecurrence } from './fundingState';
import type { FundingStart } from './startFundingFlow';

/** Until another schedule is chosen. */
export const everyMonday: FundingRecurrence = {
  style: 'interval',
  intervalPeriod: 'week',
  intervalCount: 1,
  dayOfWeek: 'Monday',
  destinationType: 'custom',
};

/** What a flow starts with that sets up a deposit that repeats: a single one is no choice there. */
export const newRecurring = {
  isRecurring: true,
  recurring: everyMonday,
  flow: { forceRecurring: true },
} satisfies FundingStart;
