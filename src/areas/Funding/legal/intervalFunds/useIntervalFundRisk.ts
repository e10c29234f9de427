import { useIntervalFundRiskScreenQuery } from '../../../../graphql/generated/operations';
import { sanitizeDestinations } from '../../engine/readState';
import { useFundingFlowContext } from '../../shared/useFundingFlowContext';

/** What the service says about strategies that pay out in limited windows, and those of them that the flow funds. */
export const useIntervalFundRisk = () => {
  const { amount = 0, accountId = '', destinations = [] } = useFundingFlowContext().state;
  const { data, loading, error, refetch } = useIntervalFundRiskScreenQuery({ variables: { amount, accountId } });
  const content = data?.fundingFlow?.intervalFundRiskScreenContent;
  const funded = new Set(sanitizeDestinations(destinations).map(({ destination }) => destination));
  return {
    content,
    /** Nothing where the service lists none at all. */
    rows: content?.strategyRow?.filter(({ strategyKey }) => funded.has(strategyKey)),
    loading,
    error,
    refetch,
  };
};
