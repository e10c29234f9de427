import type { FundingIraState } from '../Funding/shared/fundingState';

/** Answers that apply. Changing an earlier answer leaves outdated later ones in the state. */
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
