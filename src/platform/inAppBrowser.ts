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

let isOpen = false;

export const inAppBrowser: InAppBrowser = {
  open: async (url, options) => {
    const closed = untilActive();
    isOpen = true;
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
      isOpen = false;
    }
  },
  close: async () => {
    // Closing none fails.
    if (isOpen) await dismissBrowser();
  },
};
