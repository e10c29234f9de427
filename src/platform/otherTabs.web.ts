// Older browsers lack it: there each tab finds out with its next request.
const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('velor.signedOut');

/** That somebody has logged out here. */
export const tellOtherTabs = () => channel?.postMessage(null);

export const followOtherTabs = (hear: () => void) => channel?.addEventListener('message', hear);
