import { refreshMovements } from '../../../core/graphql/refreshMovements';
import { back } from '../../../core/navigation/commands';
import { eventBus } from '../../../core/store/eventBus';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { showFailure } from '../../../core/store/showError';
import { accepted } from '../../../core/submission/judge';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import {
  ReweightReceiptDocument,
  useCancelReweightMutation,
  useReweightReceiptQuery,
} from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useSending } from '../../../navigation/useSending';
import { cancelAndConfirm } from '../shared/receipt/cancelAndConfirm';
import { fetchFromNetwork } from '../shared/receipt/fetchFromNetwork';

const NOT_CANCELED = 'There was an error cancelling your transaction. Please contact support';

type ReweightIds = { accountId: string; systemIntentId: string };

/** Loads a rebalance and can cancel it. */
export const useReweight = (variables: ReweightIds) => {
  const dispatch = useDispatch();
  const { isSending, send } = useSending();
  const [cancelReweight] = useCancelReweightMutation();
  const { data, error, loading, refetch, client } = useReweightReceiptQuery({
    variables,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useRefreshOnReturn(refetch);

  const question = { query: ReweightReceiptDocument, variables };
  const forbidCancelling = () =>
    client.cache.updateQuery(question, (known) => {
      const receipt = known?.reweightReceipt;
      return receipt ? { ...known, reweightReceipt: { ...receipt, isCancellable: false } } : undefined;
    });
  const fetchReceipt = async () => (await fetchFromNetwork(client, question))?.reweightReceipt;

  const sendCancellation = async () => {
    const { data: answer } = await cancelReweight({ variables: { input: variables }, context: SAFE_TO_RETRY });
    accepted(answer?.cancelReweight, NOT_CANCELED);
    forbidCancelling();
    void logFailure(fetchReceipt());
    return back();
  };
  const cancel = () =>
    send(async () => {
      try {
        const way = await cancelAndConfirm(sendCancellation, fetchReceipt);
        void logFailure(dispatch(eventBus.trigger('transfer/canceled')));
        void logFailure(refreshMovements());
        // If the response was lost, stay on the page: the receipt shows the cancellation.
        if (way !== 'found') return way;
      } catch (error) {
        showFailure(error, 'Error', NOT_CANCELED);
        // After a refusal the rebalance may be done already, or canceled elsewhere.
        void logFailure(fetchReceipt());
      }
      return undefined;
    });

  return { receipt: data?.reweightReceipt, error, loading, refetch, isCancelling: isSending, cancel };
};
