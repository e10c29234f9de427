import type { ComponentType } from 'react';
import type { ZodType } from 'zod';

import type { DrawerControls } from '../../../sdui/globalDrawer/registry';

type DedicatedDrawer = {
  /** What the drawer needs of the announcement. Without it nothing is drawn. */
  schema: ZodType<object>;
  Drawer: ComponentType<DrawerControls>;
};

/** One line of the table: `drawer(schema, lazyPart(untilLoaded(() => import('./Summary')), 'Summary'))`. */
export const drawer = <Props extends object>(
  schema: ZodType<Props>,
  Drawer: ComponentType<Props & DrawerControls>,
): DedicatedDrawer => ({ schema, Drawer: Drawer as ComponentType<DrawerControls> });

/** By the drawer's id in the announcement: the drawers that know how to show theirs. */
export const dedicatedDrawers: Record<string, DedicatedDrawer> = {};
