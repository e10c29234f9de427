import { admin } from '../../../core/accounts/admin';
import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import type { StoreState, Thunk } from '../../../core/store/types';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { getRecurringTransferById, isLevelfill } from '../shared/automaticDepositsState';
import { enterEditLevelfillFlow } from '../shared/levelfills';
import { type CoreRecurringTransfer, getInitialState, toEditedLevelfill } from './coreRecurringTransfer';

/** Only the list says which bank pays, and only by its name. */
const findBank = (state: StoreState, { id, accountId }: CoreRecurringTransfer) => {
  const name = getRecurringTransferById(state, id)?.bank?.label;
  return admin.getBanks(state, accountId).find(({ label }) => label && label === name);
};

const editDeposit =
  (transfer: CoreRecurringTransfer): Thunk<unknown> =>
  (dispatch, getState) => {
    const sourceId = findBank(getState(), transfer)?.id;
    return dispatch(openFundingFlow('edit-recurring-flow', { ...getInitialState(transfer), sourceId }));
  };

/** Gives a function that opens the flow in which a transfer is changed: the one for deposits knows no ideal balance. */
export const useEditRecurring = (transfer: CoreRecurringTransfer) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  return () => {
    void trackEvent('tapped-enter-levelfill-edit');
    void dispatch(
      isLevelfill(transfer)
        ? enterEditLevelfillFlow(transfer.accountId ?? '', toEditedLevelfill(transfer))
        : editDeposit(transfer),
    );
  };
};
