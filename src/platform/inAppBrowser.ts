import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { AppState } from 'react-native';

import type { InAppBrowser } from './inAppBrowser.types';

/** Android tells only that the browser was opened: it is closed when the app is in front again. */
const untilActive = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** Of two links that are pressed at once iPhones open the first, and answer the second at once: that closes nothing. */
let unclosed = 0;

export const inAppBrowser: InAppBrowser = {
  open: async (url, options) => {
    const closed = untilActive();
    unclosed += 1;
    try {
      const { type } = await openBrowserAsync(url, {
        ...options,
        presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
        dismissButtonStyle: 'done',
        readerMode: false,
        enableBarCollapsing: false,
        showTitle: true,
      });
      if (type === 'opened') await closed;
    } finally {
      unclosed -= 1;
    }
  },
  close: async () => {
    // Closing none fails.
    if (unclosed) await dismissBrowser();
  },
};
