import type { FundingV3State } from '../shared/fundingState';

/** Amount fields raise smaller totals to it. The service sends the minimum of each deposit. */
const MINIMUM_LIMIT = 100;
const TOTAL_ALLOCATION_LIMIT = 1_000_000;

export const getMinimumLimit = () => MINIMUM_LIMIT;
export const getTotalAllocationLimit = () => TOTAL_ALLOCATION_LIMIT;
export const isAmountUnderLimit = ({ amount = 0 }: Pick<FundingV3State, 'amount'>) => amount < MINIMUM_LIMIT;
