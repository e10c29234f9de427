import { z } from 'zod';

export const TREASURY_GTM_DRAWER_ID = 'TREASURY_GTM';

export const treasuryGTMAnnouncementPropsSchema = z.object({
  subtitle: z.string(),
  disclaimer: z.string(),
  listItems: z.array(z.string()),
  /** Shown unchanged, for example "5.1%". */
  maxYieldPercentage: z.string(),
});

export type TreasuryGTMProps = z.infer<typeof treasuryGTMAnnouncementPropsSchema>;
