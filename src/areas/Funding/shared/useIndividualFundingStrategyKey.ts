import { getIndividualFundingStrategyKey } from './readState';
import { useFundingFlowContext } from './useFundingFlowContext';

/** Strategy of a single-strategy flow; null in all other flows. */
export const useIndividualFundingStrategyKey = () => ({
  individualFundingStrategyKey: getIndividualFundingStrategyKey(useFundingFlowContext().state),
});
