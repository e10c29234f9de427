import type { NavigationArea } from '../navigation/area';
import type { GlobalModals } from '../navigation/globalModal';
import type { GlobalDrawers } from '../sdui/globalDrawer/registry';
import type { CustomActions } from '../sdui/uiAction/kinds';

/** All that an area adds to the app. */
export type Area = NavigationArea & {
  /** Drawers that any page and the service can open by their ids. */
  drawers?: GlobalDrawers;
  /** What lies over the whole app while it is open. */
  modals?: GlobalModals;
  /** What the service can ask for beyond opening a page, a link or a drawer. */
  customActions?: Partial<CustomActions>;
};
