import { useFundingFlowContext } from '../shared/useFundingFlowContext';

/** Name of the flow's kind in analytics events. */
export const useFlowKind = () => (useFundingFlowContext().state.isRecurring ? 'recurring' : 'one-time');
