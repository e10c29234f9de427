import { change } from '../../../../core/submission/change';
import { checkBeforeRetryText } from '../../../../core/submission/lostAnswer';

type Receipt = { isCancellable?: boolean | null };

/** Sends a cancellation. If the response is lost, reads the receipt: "found" means that it was canceled. */
export const cancelAndConfirm = <Done>(
  send: () => Promise<Done>,
  fetchReceipt: () => Promise<Receipt | null | undefined>,
) =>
  change<Done | 'found'>({
    send,
    lookUp: async () => {
      const receipt = await fetchReceipt();
      if (!receipt) throw new Error('The service did not tell whether something was canceled');
      return receipt.isCancellable ? null : 'found';
    },
    unknown: checkBeforeRetryText('your transaction may be canceled already', 'your recent activity'),
  });
