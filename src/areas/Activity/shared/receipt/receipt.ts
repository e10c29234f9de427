import type { TransactionHistoryQuery } from '../../../../graphql/generated/operations';

/** Receipt of one transfer, as the service sends it. */
export type Receipt = NonNullable<TransactionHistoryQuery['transactionHistory']>;

/** Page name in the analytics events of all receipts. */
export const RECEIPT_SCREEN = 'fundingv2/receipt';
