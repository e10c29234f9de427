/** Phones have no keys beside those on the screen. */
export const useTypedKeys = (_press: (key: string) => void) => {};
