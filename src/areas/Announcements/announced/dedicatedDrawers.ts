/*
 * Maps the drawer ids sent by the service to a schema and a component. AnnouncedDrawer looks up
 * the id, parses the props with the schema and passes the result to the component. Each component
 * sits behind a dynamic import, so its code is loaded only when needed, while the schemas are
 * loaded at once. The name given to lazyComponent must match the export of the imported module.
 */
import type { ComponentType } from 'react';
import type { ZodType } from 'zod';

import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { retryUntilLoaded } from '../../../utils/lazyCode';
import { lazyComponent } from '../../../utils/lazyComponent';
import { yieldboxMonthlySummaryOptionalSchema } from '../../Cash/shared/monthlySummary/schema';
import { yieldboxRebalanceSchema } from '../../Cash/shared/rebalance/schema';
import {
  rolloverCompleteAnnouncementPropsSchema,
  treasuryIncomeAnnouncementSchema,
  yieldboxGtmAnnouncementSchema,
} from './schemas';
import { TREASURY_GTM_DRAWER_ID, treasuryGTMAnnouncementPropsSchema } from './treasury/schema';

type DedicatedDrawer = {
  /** Props that the drawer needs from the announcement. Nothing is rendered if they are invalid. */
  schema: ZodType<object>;
  /**
   * Typed with the controls only, so that drawers with different props fit into one record. The
   * compiler therefore can't check the props where the drawer is rendered, and the schema of the
   * same entry has to vouch for them.
   */
  Drawer: ComponentType<DrawerControls>;
};

/**
 * Ties schema and component to the same Props before the cast drops that type. Entries should be
 * made with this function, since a plain object would skip the comparison.
 */
const drawer = <Props extends object>(
  schema: ZodType<Props>,
  Drawer: ComponentType<Props & DrawerControls>,
): DedicatedDrawer => ({ schema, Drawer: Drawer as ComponentType<DrawerControls> });

/** Drawers with their own design, by the `announcementDrawerId` of the announcement. */
export const dedicatedDrawers: Record<string, DedicatedDrawer> = {
  'rollover-completed': drawer(
    rolloverCompleteAnnouncementPropsSchema,
    lazyComponent(
      retryUntilLoaded(() => import('./RolloverCompleted')),
      'RolloverCompleteAnnouncementDrawer',
    ),
  ),
  [TREASURY_GTM_DRAWER_ID]: drawer(
    treasuryGTMAnnouncementPropsSchema,
    lazyComponent(
      retryUntilLoaded(() => import('./treasury/TreasuryGTMAnnouncement')),
      'TreasuryGTMAnnouncement',
    ),
  ),
  TREASURY_DIVIDEND_PAYMENT: drawer(
    treasuryIncomeAnnouncementSchema,
    lazyComponent(
      retryUntilLoaded(() => import('./TreasuryIncomeAnnouncement')),
      'TreasuryIncomeAnnouncement',
    ),
  ),
  'yieldbox-gtm': drawer(
    yieldboxGtmAnnouncementSchema,
    lazyComponent(
      retryUntilLoaded(() => import('./YieldboxGtmAnnouncements')),
      'YieldboxGtmSplashAnnouncement',
    ),
  ),
  YIELDBOX_MONTHLY_SUMMARY: drawer(
    yieldboxMonthlySummaryOptionalSchema,
    lazyComponent(
      retryUntilLoaded(() => import('../../Cash/shared/monthlySummary/MonthlySummaryDrawer')),
      'MonthlySummaryDrawer',
    ),
  ),
  YIELDBOX_REBALANCE: drawer(
    yieldboxRebalanceSchema,
    lazyComponent(
      retryUntilLoaded(() => import('../../Cash/shared/rebalance/YieldboxRebalanceDrawer')),
      'YieldboxRebalanceDrawer',
    ),
  ),
};
