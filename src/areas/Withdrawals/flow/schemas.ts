import { z } from 'zod';

import { distributionCodes } from '../shared/taxReasons';

export const withdrawDestinationSchema = z.union([
  z.object({ type: z.literal('cash'), sourceId: z.undefined().optional() }),
  z.object({ type: z.literal('external'), sourceId: z.string() }),
]);

const texts = { title: z.string(), subtitle: z.string().optional() };

export const withdrawReasonSchema = z.union([
  z.object({
    ...texts,
    id: z.enum(['other', 'expenses', 'consolidation', 'performance', 'invest']),
    code: z.undefined().optional(),
  }),
  z.object({
    ...texts,
    id: z.enum(['premature', 'excess', 'death', 'cash', 'normal']),
    code: z.enum(distributionCodes),
  }),
]);

export type WithdrawalReason = z.infer<typeof withdrawReasonSchema>;

/** Matches once all choices are made. */
export const withdrawPayloadSchema = z.object({
  accountId: z.string(),
  destination: withdrawDestinationSchema,
  reason: withdrawReasonSchema,
  strategyKey: z.string(),
  amount: z.number().positive(),
  isFullLiquidation: z.boolean(),
});

export type CompletePayload = z.infer<typeof withdrawPayloadSchema>;

export const withdrawConfirmationSchema = z.object({
  summary: z.object({ accountId: z.string(), id: z.string() }),
  systemIntentId: z.string().nullish(),
});
