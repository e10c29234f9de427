/** There are no other tabs on a phone. */
export const notifyOtherTabs = () => {};

export const listenToOtherTabs = (_hear: () => void) => {};
