import { z } from 'zod';

const text = z.string();

const earning = z.object({
  id: text,
  label: text,
  datePaidFormatted: text,
  amountPaidFormatted: text,
  imageUrl: text,
  paymentType: z.enum(['dividend_payment', 'interest_payment']),
});
const account = z.object({ accountId: text, accountLabel: text, earnings: z.array(earning) });
const lineItem = z.object({ key: text, label: text, value: text });
const assetUri = z.object({ light: text, dark: text });

export const yieldboxMonthlySummaryRequiredSchema = z.object({
  title: text,
  icon: z.object({ assetUri }),
  accounts: z.array(account),
  lineItems: z.array(lineItem),
  shareCopy: text,
});

/** Accepts an incomplete or missing summary. */
export const yieldboxMonthlySummaryOptionalSchema = z
  .object({
    title: text,
    icon: z.object({ assetUri: assetUri.partial() }).partial(),
    accounts: z.array(account.extend({ earnings: z.array(earning.partial()) }).partial()),
    lineItems: z.array(lineItem.partial()),
    shareCopy: text,
  })
  .partial();

export type MonthlySummary = z.infer<typeof yieldboxMonthlySummaryRequiredSchema>;
export type PaymentType = z.infer<typeof earning>['paymentType'];
