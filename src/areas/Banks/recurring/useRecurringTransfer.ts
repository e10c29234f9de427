import { useEffect, useEffectEvent, useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useCoreRecurringTransferQuery } from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { getRecurringTransferById } from '../shared/automaticDepositsState';
import { automaticDeposits } from './automaticDeposits';
import { findCoreTransfer } from './coreRecurringTransfer';

/** Reads a transfer from the list, and refreshes the list: it may not be loaded yet, or be outdated. */
const useListedTransfer = (recurringTransferId: string) => {
  const dispatch = useDispatch();
  const listed = useSelector((state) => getRecurringTransferById(state, recurringTransferId));
  const isFetching = useSelector((state) => automaticDeposits.getLoading(state));
  const refresh = () => dispatch(automaticDeposits.fetchRecurringTransfers());
  const request = useEffectEvent(() => void logFailure(refresh()));
  useEffect(() => request(), [recurringTransferId]);
  return { listed, isFetching, refresh };
};

/** Recurring transfer, with its texts for display and its raw data. */
export const useRecurringTransfer = (recurringTransferId: string) => {
  const { listed, isFetching, refresh } = useListedTransfer(recurringTransferId);
  const { data, loading, refetch } = useCoreRecurringTransferQuery({ fetchPolicy: 'cache-and-network' });
  const core = findCoreTransfer(data, recurringTransferId);
  const found = listed && core && { listed, core };

  // Keeps a deleted transfer on screen: it leaves the list shortly before its page closes.
  const [last, setLast] = useState(found);
  if (found && (found.listed !== last?.listed || found.core !== last.core)) setLast(found);
  useRefreshOnReturn(() => {
    setLast(undefined);
    return Promise.all([refetch(), refresh()]);
  });
  const isGone = !loading && !isFetching && data?.user != null && !core;
  return { transfer: found ?? last, isGone, hasFailed: !loading && !isFetching };
};
