/*
 * Joins the flow's state and account with four queries into what a page needs to show a
 * recommendation, its amount and a message about that amount. Amount and destinations live in the
 * flow: edits are written back through setDestinations, and the flow's amount is a variable of the
 * recommendation query, so another amount asks for another recommendation. Showing a
 * recommendation doesn't store it; that takes a separate call, which replaces the destinations.
 */
import { numberFormat } from '../../../core/format/numberFormat';
import { logFailure } from '../../../core/store/logFailure';
import {
  useAssetTypesQuery,
  useFundingMinimumDepositAmountQuery,
  useIncrementalStrategyRecommendationsQuery,
  useRecommendationMetaQuery,
} from '../../../graphql/generated/operations';
import { useMovementStrategyKeys, useStrategyInfoSlim } from '../../Strategy/shared/strategyInfo';
import { InvestmentExperience } from '../engine/experience';
import { iraFundingTypes } from '../engine/iraAnswers';
import {
  computeDestinationsFromTotalAmount,
  createDestinationsFromRecommendations,
  createNonRecommendedAssetList,
  createRecommendedAssetList,
  sumDestinationsAmount,
} from '../shared/mix';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowActions, useFundingFlowContext } from '../shared/useFundingFlowContext';
import { getAmountMessage } from './amountMessage';

const NAME = 'RecommendedDepositScreen';

/** Loads the recommendation for the flow's amount, which can be changed here. */
export const useRecommendedDeposit = () => {
  const { amount = 0, destinations = [], sourceType, ira } = useFundingFlowContext().state;
  const { setDestinations } = useFundingFlowActions();
  const { account, cashBalance } = useFundingAccount();
  const accountId = account?.accountId ?? '';
  const isIra = account?.isIra ?? false;

  const recommendation = useIncrementalStrategyRecommendationsQuery({
    variables: {
      input: {
        accountId,
        deposit: amount,
        // Cash can't be invested in cash.
        blacklistedAssetTypes: sourceType === 'cash' ? ['Cash'] : [],
        ...(isIra && { ira: { fundingType: iraFundingTypes[ira?.fundingType ?? 'new'], year: ira?.contributionYear } }),
      },
    },
    fetchPolicy: 'no-cache',
  });
  const isLoading = recommendation.loading;
  // Balances count once loading is over, so an answer for an earlier amount can't be shown or
  // stored while the next one is fetched.
  const balances = isLoading ? undefined : recommendation.data?.incrementalStrategyRecommendations?.balances;
  const meta = useRecommendationMetaQuery({ variables: { accountId }, fetchPolicy: 'no-cache' }).data;
  const minimum = useFundingMinimumDepositAmountQuery({ variables: { accountId } }).data;
  const assetTypes = useAssetTypesQuery().data?.assetTypes;
  const strategyInfos = useStrategyInfoSlim();
  const movementKeys = useMovementStrategyKeys();

  const known = { strategyRecommendations: balances, strategyInfos, assetTypes };
  // Passes the new total and the destinations computed from it in one call, so that the parts
  // don't lag behind the total. The caller names the event that made the change.
  const changeAmount = (value: number, caller: string) =>
    setDestinations(value, computeDestinationsFromTotalAmount(destinations, numberFormat.toValidValue(value)), caller);

  // The recommended list is copied before sorting, as sort works in place. A finished request with
  // an empty list counts as failed too, not just one without an answer. There is no message until
  // the account is known.
  return {
    amount,
    isLoading,
    recommended: [...createRecommendedAssetList(known)].sort((one, other) => other.percent - one.percent),
    hasFailed: !isLoading && !balances?.length,
    notIncluded: balances?.length
      ? createNonRecommendedAssetList({ ...known, strategyMetas: meta?.recommendationsMeta?.strategyMetas })
      : [],
    message:
      account &&
      getAmountMessage({
        amount,
        minimum: minimum?.fundingMinimumDepositAmount,
        maximumDeposit: meta?.recommendationsMeta?.maximumDeposit,
        cashBalance,
        isIra,
        sourceType,
        ira,
      }),
    onAmountChange: (value: number) => changeAmount(value, `${NAME}:onAmountChange`),
    onDoneEditing: (value: number) => changeAmount(value, `${NAME}:onDoneEditing`),
    /** Stores the recommendation in the flow. Returns false without one, and retries a failed request. */
    setIncrementalRecommendationsToDestinations: () => {
      // The caller must check the result before it moves on, as nothing has been stored when it is
      // false. A request that still runs isn't repeated.
      if (!balances?.length) {
        if (!isLoading) void logFailure(recommendation.refetch());
        return false;
      }
      const rows = createDestinationsFromRecommendations({ strategyRecommendations: balances, movementKeys, amount });
      // The total is summed from the rows instead of taken from the amount, so that the stored
      // total matches its parts even where they don't add up to what was asked for.
      setDestinations(sumDestinationsAmount(rows), rows, `${NAME}:setIncrementalRecommendationsToDestinations`);
      InvestmentExperience.onRecommendation(rows);
      return true;
    },
  };
};
