import type { FundingIraState } from '../Funding/shared/fundingState';

/** What counts of the answers about a rollover: who goes back and changes one leaves those behind it in the state. */
export const getValidAnswers = ({
  employed,
  executionType,
  indirectMethod,
  ...others
}: FundingIraState): FundingIraState => {
  const isMixed = others.rolloverType === 'mixed';
  const isIndirect = !isMixed && executionType === 'indirect';
  return {
    ...others,
    ...(others.retirementType === '401k' && employed !== undefined && { employed }),
    ...(!isMixed && executionType && { executionType }),
    ...(isIndirect && indirectMethod && { indirectMethod }),
  };
};
