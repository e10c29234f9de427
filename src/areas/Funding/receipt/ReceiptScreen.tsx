import { useEffect } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { resetToHomeAction } from '../../../core/navigation/commands';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { useDispatch } from '../../../core/store/hooks';
import { gotoGlobalModal } from '../../../navigation/globalModal';
import { TransferSummary } from '../../Activity/shared/receipt/TransferSummary';
import { useShouldDisplayPromoFundingCongrats } from '../../Referrals/shared/useShouldDisplayPromoFundingCongrats';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { usePromptInAppReview } from './usePromptInAppReview';

/** Last page of a flow: the receipt of its deposit. */
export const ReceiptScreen = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const { accountId, movementId, systemIntentId } = useFundingFlowContext().state;
  const { shouldInitiallyDisplayPromoFundingCongrats } = useShouldDisplayPromoFundingCongrats();
  const promptInAppReview = usePromptInAppReview();
  const hasReceipt = Boolean(accountId && movementId);

  useEffect(() => {
    if (hasReceipt) return;
    const message = `should have received accountId (got: ${accountId}) and movementId (got: ${movementId})here`;
    throwErrorSafe(new Error(message));
  }, [hasReceipt, accountId, movementId]);

  const exit = () => {
    void track('tapped-explore-velor', { Current_screen: 'fundingv3/receipt' });
    dispatch(resetToHomeAction());
    if (shouldInitiallyDisplayPromoFundingCongrats) dispatch(gotoGlobalModal('PromoFundingCongrats'));
    promptInAppReview();
  };
  return accountId && movementId ? (
    <TransferSummary
      accountId={accountId}
      movementId={movementId}
      systemIntentId={systemIntentId ?? undefined}
      onExit={exit}
    />
  ) : null;
};
