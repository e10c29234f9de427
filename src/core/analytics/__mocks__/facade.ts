/**
 * Replaces the analytics calls with spies whose thunks do nothing.
 */
const report = () => jest.fn(() => async () => {});

export const trackEvent = report();
export const screen = report();
export const identify = report();
export const updateCRMAppVersion = report();
export const resetIdentity = jest.fn(async () => {});
