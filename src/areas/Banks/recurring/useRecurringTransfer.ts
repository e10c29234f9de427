import { useEffect, useEffectEvent, useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useCoreRecurringTransferQuery } from '../../../graphql/generated/operations';
import { useOnReturn } from '../../../navigation/hooks';
import { getRecurringTransferById } from '../shared/automaticDepositsState';
import { automaticDeposits } from './automaticDeposits';
import { findCoreTransfer } from './coreRecurringTransfer';

/** Fetches the list when it lacks the transfer: a link or the home can open its page before the list is there. */
const useListedTransfer = (recurringTransferId: string) => {
  const dispatch = useDispatch();
  const listed = useSelector((state) => getRecurringTransferById(state, recurringTransferId));
  const isFetching = useSelector((state) => automaticDeposits.getLoading(state));
  const ask = useEffectEvent(() => {
    if (!listed) void logFailure(dispatch(automaticDeposits.fetchRecurringTransfers()));
  });
  useEffect(() => ask(), [recurringTransferId]);
  return { listed, isFetching };
};

/** A recurring transfer as it is shown and as it is. */
export const useRecurringTransfer = (recurringTransferId: string) => {
  const { listed, isFetching } = useListedTransfer(recurringTransferId);
  const { data, loading, refetch } = useCoreRecurringTransferQuery({ fetchPolicy: 'network-only' });
  const core = findCoreTransfer(data, recurringTransferId);
  const found = listed && core && { listed, core };

  // One that is deleted leaves the list a little before its page goes.
  const [last, setLast] = useState(found);
  if (found && (found.listed !== last?.listed || found.core !== last.core)) setLast(found);
  useOnReturn(() => {
    setLast(undefined);
    void logFailure(refetch());
  });
  const isGone = !loading && !isFetching && data?.user != null && !core;
  return { transfer: found ?? last, isGone, hasFailed: !loading && !isFetching };
};
