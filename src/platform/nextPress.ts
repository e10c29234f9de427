/** Phones let an app play sound whenever it wants to: nothing waits for a press there. */
export const onNextPress = (_run: () => void) => () => {};
