import { useEffect, useState } from 'react';

import { AML_SIX_DAY_UI } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

const AMLFromDeposit_Query = graphql(`
  query AMLFromDeposit_Query($accountId: String!, $amount: Float!, $sourceId: String!) {
    amlFromDeposit(accountId: $accountId, amount: $amount, sourceId: $sourceId) {
      inHold
      withdrawalAmount
      availableToWithdraw
      holdExpiration
    }
  }
`);

/** Milliseconds after which "Confirm" no longer waits for the warning. */
const TIMEOUT = 4000;

/** Whether this deposit would delay a pending withdrawal. "Confirm" waits for the answer. */
export const useHold = (total: number) => {
  const { accountId = '', sourceType } = useFundingFlowContext().state;
  const { bankAccount } = useFundingAccount();
  const sourceId = sourceType === 'external' ? (bankAccount?.id ?? '') : '';
  const { data, loading } = useQuery(AMLFromDeposit_Query, {
    variables: { accountId, amount: total, sourceId },
    fetchPolicy: 'network-only',
  });
  const isOn = useFeatureFlag(AML_SIX_DAY_UI, false);

  const requestKey = [accountId, total, sourceId].join(' ');
  const [timedOutKey, setTimedOutKey] = useState<string>();
  const isAsking = isOn && loading && timedOutKey !== requestKey;
  useEffect(() => {
    if (!isAsking) return;
    const timer = setTimeout(setTimedOutKey, TIMEOUT, requestKey);
    return () => clearTimeout(timer);
  }, [isAsking, requestKey]);
  return { hold: isOn && data?.amlFromDeposit?.inHold ? data.amlFromDeposit : null, isAsking };
};
