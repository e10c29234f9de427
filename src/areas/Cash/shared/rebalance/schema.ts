import { z } from 'zod';

const text = z.string();

const breakdownItem = z.object({
  label: text,
  value: text,
  moreInfo: z.object({ title: text, body: text }).optional(),
});

const fund = z.object({
  displayName: text,
  imageUrl: text,
  ticker: text,
  breakdown: z.array(breakdownItem),
  breakdownTotal: breakdownItem,
  yield: text,
});

const action = z.object({
  __typename: text,
  _actionType: text,
  destination: z.object({ screenId: text }),
  analyticsEvent: z.object({ eventName: text }),
});

export const yieldboxRebalanceSchema = z.object({
  type: z.enum(['topline', 'afterTax']),
  title: text,
  startingFund: fund,
  endingFund: fund,
  accountId: text,
  subheader: text,
  disclaimer: text,
  disclaimerRowCaption: text.optional(),
  accountLabel: text,
  beforeText: z.object({ yieldBefore: text, yieldBeforeLabel: text }).optional(),
  afterText: z.object({ yieldAfter: text, yieldAfterLabel: text }).optional(),
  primaryCta: z.object({ text, action }),
});

export type Rebalance = z.infer<typeof yieldboxRebalanceSchema>;
export type BreakdownEntry = z.infer<typeof breakdownItem>;
