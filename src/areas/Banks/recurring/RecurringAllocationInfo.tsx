import { useUpcomingTransferInfoQuery } from '../../../graphql/generated/operations';
import { AllocationList } from '../../Activity/shared/allocation/AllocationList';

type AllocationInfoProps = {
  recurringTransferId: string;
  /** Called before a row opens its page. */
  onAssetPressCallback?: () => void;
};

/** Shows how the next deposit will be invested. */
export const RecurringAllocationInfo = ({ recurringTransferId, onAssetPressCallback }: AllocationInfoProps) => {
  const { data, loading } = useUpcomingTransferInfoQuery({
    variables: { input: { recurringTransferId } },
    fetchPolicy: 'cache-and-network',
  });
  const details = data?.upcomingTransferInfo?.details;
  return <AllocationList {...details} loading={loading && !data} onAssetPressCallback={onAssetPressCallback} />;
};
