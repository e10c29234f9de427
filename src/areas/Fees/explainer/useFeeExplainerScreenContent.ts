/*
 * Loads the fee explainer for an account and picks one page out of the answer. The account, the
 * individual strategy and the destinations of the funding flow together form the query's
 * variables, so the content follows the state of that flow. Callers get the page's content along
 * with the query's error, loading flag and refetch.
 */
import { reportError } from '../../../core/reporting/errors';
import { generalLogger } from '../../../core/reporting/loggers';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { useFeeExplainerContentQuery } from '../../../graphql/generated/operations';
import { UiFeeExplainerScreenId } from '../../../graphql/generated/schema';
import { toStrategyAmounts } from '../../Funding/shared/readState';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';
import { useIndividualFundingStrategyKey } from '../../Funding/shared/useIndividualFundingStrategyKey';

/** Page names in failure reports. */
const screenNames: Record<UiFeeExplainerScreenId, string> = {
  FeeExplainerFAQ: 'FeesFaq',
  FeeExplainerFeeSchedule: 'FeesSchedule',
  FeeExplainerIntro: 'FeesIntro',
  FeeExplainerVelorFees: 'VelorFees',
};

/** Content of one page about fees, by default for the account in the switcher. */
export const useFeeExplainerScreenContent = (screenId: UiFeeExplainerScreenId, ownAccountId?: string) => {
  const chosenId = useSelector(generalAccountIdSelector);
  const { destinations } = useFundingFlowContext().state;
  const { individualFundingStrategyKey } = useIndividualFundingStrategyKey();
  // `||` makes an empty `ownAccountId` fall back to the chosen account as well. With
  // 'cache-and-network' a cached answer is shown at once and then refreshed.
  const { data, error, loading, refetch } = useFeeExplainerContentQuery({
    variables: {
      accountId: ownAccountId || chosenId,
      singleStrategyKey: individualFundingStrategyKey,
      destinations: toStrategyAmounts(destinations),
    },
    fetchPolicy: 'cache-and-network',
    // Only logs and reports, without waiting for the report. The error is also returned, so
    // showing it is up to the caller.
    onError: (failure) => {
      generalLogger.error('Data loading error: ', failure);
      void reportError(
        failure.message,
        { error: failure },
        {
          tags: { service: 'Investing', feature: 'FeeExplainer' },
          context: { app: { screen: screenNames[screenId] } },
        },
      );
    },
  });
  // Stays undefined while there is no data, but also when the answer has no such page, so missing
  // content alone doesn't mean that loading goes on.
  const screen = data?.feeExplainerContent?.screens?.find((entry) => entry.screenId === screenId);
  return { content: screen?.content, error, loading, refetch };
};
