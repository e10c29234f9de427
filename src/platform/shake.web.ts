/** Browsers can't be shaken. */
export const onShake = (_callback: () => void) => () => {};
