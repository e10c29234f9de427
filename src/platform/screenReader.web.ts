/** Browsers don't tell: the toolkit would say yes everywhere. */
export const useScreenReader = (): boolean | undefined => false;
