import { useEffect, useEffectEvent } from 'react';

import type { FundingFlowQuery } from '../../../graphql/generated/operations';
import { computeDestinationsFromTotalAmount } from '../shared/mix';
import { useFundingFlowActions, useFundingFlowContext } from '../shared/useFundingFlowContext';

type Mix = NonNullable<FundingFlowQuery['fundingFlow']>['recommendedStrategyMix'];

/** Starts with the recommended split where the investor chooses one and has none yet. */
export const useSeededDestinations = (mix: Mix | undefined) => {
  const { amount = 0, destinations, isRecurring, investingPreference } = useFundingFlowContext().state;
  const { setDestinations } = useFundingFlowActions();
  const seed = useEffectEvent(() => {
    const isOwn = isRecurring || investingPreference === 'diy_preference';
    if (!mix?.length || !isOwn || destinations?.length !== 0) return;
    const rows = mix.map(({ strategyKey, percent }) => ({
      destination: strategyKey,
      amount: 0,
      percent: percent ?? 0,
    }));
    setDestinations(amount, computeDestinationsFromTotalAmount(rows, amount), 'AllocationReviewScreen:onCompleted');
  });
  useEffect(() => seed(), [mix]);
};
