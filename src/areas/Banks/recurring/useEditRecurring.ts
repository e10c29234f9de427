import { admin } from '../../../core/accounts/admin';
import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import type { StoreState, Thunk } from '../../../core/store/types';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { getRecurringTransferById, isLevelfill } from '../shared/automaticDepositsState';
import { enterEditLevelfillFlow } from '../shared/levelfills';
import { type CoreRecurringTransfer, getInitialState, toEditedLevelfill } from './coreRecurringTransfer';

/** Finds the paying bank by its name, as only the list has it, without an id. Several banks can have the same name. */
const findBank = (state: StoreState, { id, accountId }: CoreRecurringTransfer) => {
  const name = getRecurringTransferById(state, id)?.bank?.label;
  const [bank, another] = admin.getBanks(state, accountId).filter(({ label }) => label && label === name);
  return another ? undefined : bank;
};

const editDeposit =
  (transfer: CoreRecurringTransfer): Thunk<unknown> =>
  (dispatch, getState) => {
    const sourceId = findBank(getState(), transfer)?.id;
    return dispatch(openFundingFlow('edit-recurring-flow', { ...getInitialState(transfer), sourceId }));
  };

/**
 * Returns a function that opens the edit flow. Levelfills have a flow of their own, as the one for deposits has no
 * ideal balance.
 */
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
