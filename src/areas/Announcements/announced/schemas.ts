import { z } from 'zod';

export const rolloverCompleteAnnouncementPropsSchema = z.object({ userRolloverId: z.string() });

export const treasuryIncomeAnnouncementSchema = z.object({
  /** Dollars. */
  amount: z.number(),
});

export const yieldboxGtmAnnouncementSchema = z.object({
  title: z.string(),
  subtitle: z.string(),
  orbSubtitle: z.string(),
  maxYield: z.string(),
  disclaimer: z.string(),
  primaryCta: z.object({
    text: z.string(),
    action: z.object({
      __typename: z.string(),
      _actionType: z.string(),
      destination: z.object({ screenId: z.string() }),
      analyticsEvent: z.object({ eventName: z.string() }),
    }),
  }),
  secondaryCta: z.object({ text: z.string() }),
});
