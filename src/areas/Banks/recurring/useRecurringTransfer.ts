import { useEffect, useEffectEvent, useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useCoreRecurringTransferQuery } from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { getRecurringTransferById } from '../shared/automaticDepositsState';
import { automaticDeposits } from './automaticDeposits';
import { findCoreTransfer } from './coreRecurringTransfer';

/** The list may lack the transfer, when a link or the home opens its page, or know a run that is over. */
const useListedTransfer = (recurringTransferId: string) => {
  const dispatch = useDispatch();
  const listed = useSelector((state) => getRecurringTransferById(state, recurringTransferId));
  const isFetching = useSelector((state) => automaticDeposits.getLoading(state));
  const refresh = () => dispatch(automaticDeposits.fetchRecurringTransfers());
  const ask = useEffectEvent(() => void logFailure(refresh()));
  useEffect(() => ask(), [recurringTransferId]);
  return { listed, isFetching, refresh };
};

/** A recurring transfer as it is shown and as it is. */
export const useRecurringTransfer = (recurringTransferId: string) => {
  const { listed, isFetching, refresh } = useListedTransfer(recurringTransferId);
  const { data, loading, refetch } = useCoreRecurringTransferQuery({ fetchPolicy: 'cache-and-network' });
  const core = findCoreTransfer(data, recurringTransferId);
  const found = listed && core && { listed, core };

  // One that is deleted leaves the list a little before its page goes.
  const [last, setLast] = useState(found);
  if (found && (found.listed !== last?.listed || found.core !== last.core)) setLast(found);
  useRefreshOnReturn(() => {
    setLast(undefined);
    return Promise.all([refetch(), refresh()]);
  });
  const isGone = !loading && !isFetching && data?.user != null && !core;
  return { transfer: found ?? last, isGone, hasFailed: !loading && !isFetching };
};
