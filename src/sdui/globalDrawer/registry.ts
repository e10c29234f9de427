import type { ComponentType } from 'react';

import { port } from '../../core/port';
import { throwErrorSafe } from '../../core/reporting/errors';
import { ownValue } from '../../utils/json';

export type DrawerControls = { show: boolean; onDismiss: () => void };

// Each drawer has its own props, often sent by the service.
type GlobalDrawerComponent = ComponentType<any>;

export type GlobalDrawers = Record<string, () => Promise<GlobalDrawerComponent>>;

export const getGlobalDrawers = port<() => GlobalDrawers>('getGlobalDrawers');

export const getGlobalDrawer = async (drawerId: string): Promise<GlobalDrawerComponent | null> => {
  const load = ownValue(getGlobalDrawers(), drawerId);
  if (load) return load();
  throwErrorSafe(new Error(`Cannot find global drawer with drawerId '${drawerId}'`));
  return null;
};
