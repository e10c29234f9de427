import { useFundingFlowContext } from '../shared/useFundingFlowContext';

/** How events call the flow. */
export const useFlowKind = () => (useFundingFlowContext().state.isRecurring ? 'recurring' : 'one-time');
