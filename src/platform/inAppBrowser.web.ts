import type { InAppBrowser } from './inAppBrowser.types';

/** Opens a new tab, which can't be observed. */
export const inAppBrowser: InAppBrowser = {
  open: async (url) => void window.open(url, '_blank', 'noopener,noreferrer'),
  close: async () => {},
};
