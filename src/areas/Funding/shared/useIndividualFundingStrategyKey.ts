import { getIndividualFundingStrategyKey } from '../engine/readState';
import { useFundingFlowContext } from './useFundingFlowContext';

/** The strategy that a flow into a single one funds; null in every other flow. */
export const useIndividualFundingStrategyKey = () => ({
  individualFundingStrategyKey: getIndividualFundingStrategyKey(useFundingFlowContext().state),
});
