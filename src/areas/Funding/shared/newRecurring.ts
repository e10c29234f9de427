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

/** What a flow starts with for who wants a recurring deposit: it offers no single one. */
export const newRecurring = {
  isRecurring: true,
  recurring: everyMonday,
  flow: { forceRecurring: true },
} satisfies FundingStart;
