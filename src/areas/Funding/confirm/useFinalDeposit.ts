import { useEffect, useMemo } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { numberFormat } from '../../../core/format/numberFormat';
import { useDestinationsWithCashReserveFeesQuery } from '../../../graphql/generated/operations';
import type { FundingDestination } from '../shared/fundingState';
import { sumDestinationsAmount } from '../shared/mix';
import { sanitizeDestinations } from '../shared/readState';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useIraAnswers } from '../shared/useIraAnswers';

const NOTHING: FundingDestination[] = [];

/**
 * The final deposit: the flow's amounts, or those to which the service has added a cash reserve for its fee. The total
 * that leaves the bank is unknown until the service has answered for exactly these amounts.
 */
export const useFinalDeposit = () => {
  const trackEvent = useTrackEvent();
  const { accountId = '', amount = 0, destinations = NOTHING, sourceType } = useFundingFlowContext().state;
  const { contributionYear } = useIraAnswers();
  const { data, loading } = useDestinationsWithCashReserveFeesQuery({
    variables: {
      accountId,
      currentDests: sanitizeDestinations(destinations).map(({ destination, amount: part, percent }) => ({
        destination,
        amount: part,
        percent,
      })),
      contributionYear,
    },
    // A cached answer would add the same reserve again.
    fetchPolicy: 'network-only',
    // No reserve is added to a deposit from the account's own cash.
    skip: sourceType === 'cash',
  });
  const answer = data?.destinationsWithCashReserveFees;

  const deposit = useMemo(() => {
    if (!answer?.length) return { total: amount, destinations, cashReserveFee: 0 };
    const parts = answer.map(({ destination, amount: part, percent }) => ({
      destination: destination ?? '',
      amount: part ?? 0,
      percent: percent ?? 0,
    }));
    const total = sumDestinationsAmount(parts);
    return {
      total,
      destinations: parts,
      cashReserveFee: numberFormat.toValidValue(total - amount),
      flagForManualCashReserveBilling: answer.some((part) => Boolean(part.flaggedCashReserveFeeAmount)),
    };
  }, [answer, amount, destinations]);

  const hasFee = deposit.cashReserveFee !== 0;
  useEffect(() => {
    if (hasFee) void trackEvent('auto-added-cash-reserve-fee-to-investment');
  }, [hasFee, answer, trackEvent]);
  return { ...deposit, isLoading: loading };
};

export type FinalDeposit = ReturnType<typeof useFinalDeposit>;
