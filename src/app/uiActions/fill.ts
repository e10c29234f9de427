import { GlobalDrawerProvider as GlobalDrawerSlot } from '../../navigation/slots';
import { GlobalDrawerProvider } from '../../sdui/globalDrawer/GlobalDrawerProvider';
import { getGlobalDrawers, type GlobalDrawers } from '../../sdui/globalDrawer/registry';
import { getCustomActions } from '../../sdui/uiAction/ports';
import { customActions } from './customActions';

/** The drawers that any page and the service can open by their ids. */
const globalDrawers: GlobalDrawers = {
  richTextDrawer: async () => (await import('../../sdui/richText/RichTextDrawer')).RichTextDrawer,
};

/** Brings what the service describes together with the areas that it reaches. */
export const fillUiActions = () => {
  getCustomActions.fill(() => customActions);
  GlobalDrawerSlot.fill(GlobalDrawerProvider);
  getGlobalDrawers.fill(() => globalDrawers);
};
