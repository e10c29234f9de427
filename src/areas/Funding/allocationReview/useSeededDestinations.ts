import { useEffect, useEffectEvent } from 'react';

import type { FundingFlowQuery } from '../../../graphql/generated/operations';
import { computeDestinationsFromTotalAmount } from '../shared/mix';
import { isOwnChoice } from '../shared/readState';
import { useFundingFlowActions, useFundingFlowContext } from '../shared/useFundingFlowContext';

type Mix = NonNullable<FundingFlowQuery['fundingFlow']>['recommendedStrategyMix'];

/** Starts with the recommended split where the investor chooses one and has none yet. */
export const useSeededDestinations = (mix: Mix | undefined) => {
  const { state } = useFundingFlowContext();
  const { setDestinations } = useFundingFlowActions();
  const seed = useEffectEvent(() => {
    const { amount = 0, destinations, isRecurring } = state;
    if (!mix?.length || !(isRecurring || isOwnChoice(state)) || destinations?.length !== 0) return;
    const rows = mix.map(({ strategyKey, percent }) => ({
      destination: strategyKey,
      amount: 0,
      percent: percent ?? 0,
    }));
    setDestinations(amount, computeDestinationsFromTotalAmount(rows, amount), 'AllocationReviewScreen:onCompleted');
  });
  useEffect(() => seed(), [mix]);
};
