import type { TransactionHistoryQuery } from '../../../../graphql/generated/operations';

/** What the service tells of one movement of money. */
export type Receipt = NonNullable<TransactionHistoryQuery['transactionHistory']>;

/** Under this name everything on receipts is reported, wherever they are shown. */
export const RECEIPT_SCREEN = 'fundingv2/receipt';
