import { numberFormat } from '../../../core/format/numberFormat';

/** For who chooses a strategy from which money is on its way out already. */
export const pendingText = (name: string, pending: number) =>
  `You already have ${numberFormat.formatAsDollars(pending)} in pending withdrawals from ${name}. If you'd like to withdraw a different amount please cancel that movement first.`;
