import { useDispatch } from '../../../core/store/hooks';
import { TransferSummary } from '../../Activity/shared/receipt/TransferSummary';
import { withdrawConfirmationSchema } from './schemas';
import { useWithdrawalContext } from './WithdrawContextProvider';

export const WithdrawalSummary = () => {
  const dispatch = useDispatch();
  const { confirmation, next } = useWithdrawalContext();
  const { data } = withdrawConfirmationSchema.safeParse(confirmation);
  if (!data) return null;
  const { summary, systemIntentId } = data;
  return (
    <TransferSummary
      accountId={summary.accountId}
      movementId={summary.id}
      systemIntentId={systemIntentId ?? undefined}
      onExit={() => dispatch(next)}
    />
  );
};
