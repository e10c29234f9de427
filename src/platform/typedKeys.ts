/** Phones only have the on-screen keyboard. */
export const useTypedKeys = (_press: (key: string) => void) => {};
