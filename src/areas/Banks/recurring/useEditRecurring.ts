import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { isLevelfill } from '../shared/automaticDepositsState';
import { enterEditLevelfillFlow } from '../shared/levelfills';
import { type CoreRecurringTransfer, getInitialState, toEditedLevelfill } from './coreRecurringTransfer';

/** Gives a function that opens the flow in which a transfer is changed: the one for deposits knows no ideal balance. */
export const useEditRecurring = (transfer: CoreRecurringTransfer) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  return () => {
    void trackEvent('tapped-enter-levelfill-edit');
    void dispatch(
      isLevelfill(transfer)
        ? enterEditLevelfillFlow(transfer.accountId ?? '', toEditedLevelfill(transfer))
        : openFundingFlow('edit-recurring-flow', getInitialState(transfer)),
    );
  };
};
