import type { InAppBrowser } from './inAppBrowser.types';

/** A tab of its own, which can't be followed any further. */
export const inAppBrowser: InAppBrowser = {
  open: async (url) => void window.open(url, '_blank', 'noopener,noreferrer'),
  close: async () => {},
};
