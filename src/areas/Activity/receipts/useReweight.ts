import { serviceErrors } from '../../../core/graphql/errors';
import { refreshMovements } from '../../../core/graphql/refreshMovements';
import { back } from '../../../core/navigation/commands';
import { SessionEnded } from '../../../core/session';
import { eventBus } from '../../../core/store/eventBus';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { messageToShow } from '../../../core/store/messageToShow';
import { MAY_REPEAT } from '../../../core/timeLimits';
import {
  ReweightReceiptDocument,
  useCancelReweightMutation,
  useReweightReceiptQuery,
} from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useSending } from '../../../navigation/useSending';
import { showAlert } from '../../../platform/alert';
import { fetchAnew } from '../shared/receipt/fetchAnew';

const NOT_CANCELED = 'There was an error cancelling your transaction. Please contact support';

type ReweightIds = { accountId: string; systemIntentId: string };

/** A rebalance as the service tells it, and the way to cancel it. */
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
  const tellOthers = () => {
    void logFailure(dispatch(eventBus.trigger('transfer/canceled')));
    void logFailure(refreshMovements());
  };

  const cancel = () =>
    send(async () => {
      let failure: unknown;
      try {
        const answer = await cancelReweight({ variables: { input: variables }, context: MAY_REPEAT });
        if (answer.data?.cancelReweight?.success) {
          forbidCancelling();
          tellOthers();
          void logFailure(fetchAnew(client, question));
          return back();
        }
      } catch (problem) {
        if (problem instanceof SessionEnded) throw problem;
        failure = problem;
      }
      const receipt = (await fetchAnew(client, question).catch(() => undefined))?.reweightReceipt;
      const wasAnswered = !failure || serviceErrors(failure).length > 0;
      // Only the answer was lost: the receipt tells the rest.
      if (!wasAnswered && receipt && !receipt.isCancellable) tellOthers();
      else showAlert('Error', messageToShow(failure, NOT_CANCELED));
    });

  return { receipt: data?.reweightReceipt, error, loading, refetch, isCancelling: isSending, cancel };
};
