import { logFailure } from '../../../core/store/logFailure';
import { useFeeExplainerContentQuery, useMarkFeeExplainerSeenMutation } from '../../../graphql/generated/operations';
import { useIndividualFundingStrategyKey } from '../../Funding/shared/useIndividualFundingStrategyKey';

/** Tells the service that the explanation of an account's fees was read. Nothing waits for that. */
export const useMarkFeeExplainerSeen = (accountId: string) => {
  const { individualFundingStrategyKey: singleStrategyKey } = useIndividualFundingStrategyKey();
  // Same variables as the funding flow's query, so that the answer is already cached.
  const { data } = useFeeExplainerContentQuery({ variables: { accountId, singleStrategyKey } });
  const [mark] = useMarkFeeExplainerSeenMutation();
  const contentId = data?.feeExplainerContent?.feeExplainerContentId;
  return () => void logFailure(mark({ variables: { contentId } }), 'The fee explainer could not be marked as seen');
};
