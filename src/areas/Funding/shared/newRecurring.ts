import type { FundingRecurrence } from './fundingState';
import type { FundingStart } from './startFundingFlow';

/** Default schedule. */
export const everyMonday: FundingRecurrence = {
  style: 'interval',
  intervalPeriod: 'week',
  intervalCount: 1,
  dayOfWeek: 'Monday',
  destinationType: 'custom',
};

/** Start options for a flow that offers only recurring deposits. */
export const newRecurring = {
  isRecurring: true,
  recurring: everyMonday,
  flow: { forceRecurring: true },
} satisfies FundingStart;
