import { useIntervalFundRiskScreenQuery } from '../../../../graphql/generated/operations';
import { sanitizeDestinations } from '../../shared/readState';
import { useFundingFlowContext } from '../../shared/useFundingFlowContext';

/** Texts about strategies that pay out only at certain times, and the rows of those that the flow funds. */
export const useIntervalFundRisk = () => {
  const { amount = 0, accountId = '', destinations = [] } = useFundingFlowContext().state;
  const { data, loading, error, refetch } = useIntervalFundRiskScreenQuery({ variables: { amount, accountId } });
  const content = data?.fundingFlow?.intervalFundRiskScreenContent;
  const funded = new Set(sanitizeDestinations(destinations).map(({ destination }) => destination));
  return {
    content,
    /** Undefined where the service lists none. */
    rows: content?.strategyRow?.filter(({ strategyKey }) => funded.has(strategyKey)),
    loading,
    error,
    refetch,
  };
};
