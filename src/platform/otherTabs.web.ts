// Missing in older browsers: there each tab notices a log-out at its next request.
const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('velor.signedOut');

/** Tells the other tabs that the user has logged out. */
export const notifyOtherTabs = () => channel?.postMessage(null);

export const listenToOtherTabs = (listener: () => void) => channel?.addEventListener('message', listener);
