import { graphQLErrors } from '../../../core/graphql/errors';
import { useSelector } from '../../../core/store/hooks';
import { useUpcomingTransferInfoQuery } from '../../../graphql/generated/operations';
import { AllocationList } from '../../Activity/shared/allocation/AllocationList';
import { areRecurringKnown, getRecurringTransferById } from '../shared/automaticDepositsState';
import { NO_LONGER_THERE } from './automaticDeposits';
import { MissingTransfer } from './MissingTransfer';

type AllocationInfoProps = {
  recurringTransferId: string;
  /** Called before a row opens its page. */
  onAssetPressCallback?: () => void;
};

/** Shows how the next deposit will be invested. */
export const RecurringAllocationInfo = ({ recurringTransferId, onAssetPressCallback }: AllocationInfoProps) => {
  const { data, loading, error } = useUpcomingTransferInfoQuery({
    variables: { input: { recurringTransferId } },
    fetchPolicy: 'cache-and-network',
  });
  const isUnlisted = useSelector(
    (state) => areRecurringKnown(state) && !getRecurringTransferById(state, recurringTransferId),
  );
  // It was deleted elsewhere: don't keep showing its date.
  if (isUnlisted && graphQLErrors(error).length) return <MissingTransfer reason={NO_LONGER_THERE} />;
  const details = data?.upcomingTransferInfo?.details;
  return <AllocationList {...details} loading={loading && !data} onAssetPressCallback={onAssetPressCallback} />;
};
