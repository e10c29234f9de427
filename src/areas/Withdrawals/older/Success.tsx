import { resetToHomeAction } from '../../../core/navigation/commands';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { textOf } from '../../../utils/json';
import { TransferSummary } from '../../Activity/shared/receipt/TransferSummary';
import { withdrawal } from './withdrawal';

export const WithdrawalSuccess = () => {
  const dispatch = useDispatch();
  const summary = useSelector((state) => withdrawal.getTransferSummary(state));
  const systemIntentId = useSelector((state) => withdrawal.getSystemIntentId(state)) ?? undefined;
  if (!summary) return null;
  return (
    <TransferSummary
      movementId={summary.id}
      accountId={textOf(summary['accountId']) ?? ''}
      systemIntentId={systemIntentId}
      onExit={() => dispatch(resetToHomeAction())}
    />
  );
};
