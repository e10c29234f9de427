/** Nobody shakes a browser. */
export const onShake = (_callback: () => void) => () => {};
