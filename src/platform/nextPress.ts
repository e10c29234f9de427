/** Phones allow sound at any time, so there is no need to wait for a press. */
export const onNextPress = (_run: () => void) => () => {};
