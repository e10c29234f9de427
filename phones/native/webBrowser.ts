import { isIos } from './outside.ts';

// The system's browser above the app. On iPhones only one can be open, opening it waits until it is closed, and closing
// fails if none is open.

let close: ((how: { type: string }) => void) | undefined;

const ofIphones = {
  openBrowserAsync: () =>
    new Promise((resolve) => {
      if (close) resolve({ type: 'locked' });
      else close = resolve;
    }),
  dismissBrowser: async () => {
    if (!close) throw new Error('There is no browser to close');
    close({ type: 'dismiss' });
    close = undefined;
  },
};

export const webBrowser = isIos ? ofIphones : { openBrowserAsync: async () => ({ type: 'opened' }) };

export const isBrowserOpen = () => close !== undefined;
