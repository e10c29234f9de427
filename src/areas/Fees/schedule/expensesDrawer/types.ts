/**
 * Shapes the drawer's data so that a breakdown line, the gross total and the reimbursement share
 * one type, and fields may be absent as well as null, which makes readers check for both.
 */
type LineItem = { label?: string | null; value?: string | null; disclaimer?: string | null };

/** Drawer content from the service. Any field can be missing. */
export type Expenses = {
  totalLabel?: string | null;
  totalValue?: string | null;
  valueLabel?: string | null;
  breakdown?: LineItem[] | null;
  grossTotal?: LineItem | null;
  reimbursement?: LineItem | null;
};

export type ExpandedText = { mainText?: string | null; disclaimer?: string | null };

export type NetPerformance = {
  label?: string | null;
  value?: string | null;
  valueLabel?: string | null;
  info?: ExpandedText | null;
};
