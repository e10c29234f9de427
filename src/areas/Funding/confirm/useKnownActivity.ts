import { useKnownRows } from '../../../navigation/useKnownRows';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

/** For a deposit that may be sent from this page. */
export const useKnownActivity = () => {
  const { state, setState } = useFundingFlowContext();
  const { accountId, submission, isRecurring, movementId } = state;
  useKnownRows({
    accountId,
    isNeeded: !submission?.isOpen && !isRecurring && !movementId,
    note: (account, knownRows) => setState({ submission: { accountId: account, knownRows, isOpen: false } }),
  });
};
