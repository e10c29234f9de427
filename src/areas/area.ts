import type { NavigationArea } from '../navigation/area';
import type { GlobalModals } from '../navigation/globalModal';
import type { GlobalDrawers } from '../sdui/globalDrawer/registry';
import type { CustomActions } from '../sdui/uiAction/kinds';

/** Everything that an area adds to the app. */
export type Area = NavigationArea & {
  /** Drawers that any page and the service can open by their ids. */
  drawers?: GlobalDrawers;
  /** Modals over the whole app, by their type. */
  modals?: GlobalModals;
  /** Actions that the service can trigger, besides opening a page, a link or a drawer. */
  customActions?: Partial<CustomActions>;
};
