import { useTransactionAllocationQuery } from '../../../../graphql/generated/operations';
import { AllocationList } from './AllocationList';

type AllocationInfoProps = {
  accountId: string;
  movementId: string;
  /** Runs before a row opens its page. */
  onAssetPressCallback?: () => void;
};

/** How a past deposit was invested. */
export const TransactionAllocationInfo = ({ accountId, movementId, onAssetPressCallback }: AllocationInfoProps) => {
  const { data, loading } = useTransactionAllocationQuery({ variables: { input: { accountId, movementId } } });
  const details = data?.transactionAllocation?.details;
  return <AllocationList {...details} loading={loading} onAssetPressCallback={onAssetPressCallback} />;
};
