import { change } from '../../../../core/submission/change';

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
    unknown:
      'We didn’t get an answer, so your transaction may be canceled already. Please check your recent activity before you try again.',
  });
