/*
 * Finds the first message that applies to a deposit amount: the minimum goes before the cap, and
 * the account and the source of the money decide which cap counts and how it is worded. It keeps
 * no state, and undefined means that there is nothing to show.
 */
import { numberFormat } from '../../../core/format/numberFormat';
import { getMinimumMessage } from '../shared/amount/rules';
import type { FundingIraState, FundingV3State } from '../shared/fundingState';

type Limits = {
  amount: number;
  minimum?: number | null;
  /** Largest deposit that the service accepts from a bank. */
  maximumDeposit?: number | null;
  cashBalance: number;
  isIra: boolean;
  sourceType: FundingV3State['sourceType'];
  ira?: FundingIraState;
};

const dollars = (amount: number) => numberFormat.formatAsDollars(amount, 0);

/** Message about an invalid amount. It doesn't block this page: later pages check the amount again. */
export const getAmountMessage = ({ amount, minimum, maximumDeposit, cashBalance, isIra, sourceType, ira }: Limits) => {
  // Until the minimum is known, the cap stays unchecked too.
  if (typeof minimum !== 'number') return undefined;
  const tooLittle = getMinimumMessage(amount, minimum);
  if (tooLittle) return tooLittle;
  const isFromCash = isIra && sourceType === 'cash';
  // With $1,200 in cash, an IRA that pays $1,201 from cash gets a message even if maximumDeposit
  // is $4,000.
  const cap = isFromCash ? cashBalance : maximumDeposit;
  if (typeof cap !== 'number' || amount <= cap) return undefined;
  if (!isIra) return `Deposit must be less than ${dollars(cap)}`;
  if (isFromCash) return `You only have ${dollars(cap)} in cash to allocate.`;
  const isContribution = ira?.fundingType !== 'rollover' && ira?.fundingType !== 'cash';
  return isContribution ? `You only have ${dollars(cap)} left to contribute for ${ira?.contributionYear}.` : undefined;
};
