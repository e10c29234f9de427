/** There are no other tabs on a phone. */
export const tellOtherTabs = () => {};

export const followOtherTabs = (_hear: () => void) => {};
