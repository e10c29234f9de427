import type { FundingV3State } from '../shared/fundingState';

const MINIMUM_LIMIT = 100;
const TOTAL_ALLOCATION_LIMIT = 1_000_000;

export const getMinimumLimit = () => MINIMUM_LIMIT;
export const getTotalAllocationLimit = () => TOTAL_ALLOCATION_LIMIT;
export const isAmountUnderLimit = ({ amount = 0 }: Pick<FundingV3State, 'amount'>) => amount < MINIMUM_LIMIT;

export const getThisYear = () => new Date().getFullYear();

/** Until 18 April money can still count for the year before. */
export const canContributeToLastYear = () => {
  const now = new Date();
  return now > new Date(now.getFullYear(), 0, 1) && now < new Date(now.getFullYear(), 3, 18, 23, 59, 59, 999);
};
