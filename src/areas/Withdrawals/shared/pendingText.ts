import { numberFormat } from '../../../core/format/numberFormat';

/** Error message for a strategy with pending withdrawals. */
export const pendingText = (name: string, pending: number) =>
  `You already have ${numberFormat.formatAsDollars(pending)} in pending withdrawals from ${name}. If you'd like to withdraw a different amount please cancel that movement first.`;
