/** On a phone there is one app at a time. */
export const tellOtherTabs = () => {};

export const followOtherTabs = (_hear: () => void) => {};
