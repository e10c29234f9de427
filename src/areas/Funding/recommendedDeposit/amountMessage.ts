import { numberFormat } from '../../../core/format/numberFormat';
import type { FundingIraState, FundingV3State } from '../shared/fundingState';

type Limits = {
  amount: number;
  minimum?: number | null;
  /** The most that the service takes from outside. */
  maximumDeposit?: number | null;
  cashBalance: number;
  isIra: boolean;
  sourceType: FundingV3State['sourceType'];
  ira?: FundingIraState;
};

const dollars = (amount: number) => numberFormat.formatAsDollars(amount, 0);

/** What is wrong with an amount. It holds nobody back here: later pages do. */
export const getAmountMessage = ({ amount, minimum, maximumDeposit, cashBalance, isIra, sourceType, ira }: Limits) => {
  if (typeof minimum !== 'number') return undefined;
  if (amount < minimum) return `Deposit must be at least ${dollars(minimum)}`;
  const isFromCash = isIra && sourceType === 'cash';
  const cap = isFromCash ? cashBalance : maximumDeposit;
  if (typeof cap !== 'number' || amount <= cap) return undefined;
  if (!isIra) return `Deposit must be less than ${dollars(cap)}`;
  if (isFromCash) return `You only have ${dollars(cap)} in cash to allocate.`;
  const isContribution = ira?.fundingType !== 'rollover' && ira?.fundingType !== 'cash';
  return isContribution ? `You only have ${dollars(cap)} left to contribute for ${ira?.contributionYear}.` : undefined;
};
