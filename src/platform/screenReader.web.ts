/** Browsers can't tell: React Native for Web would always return true. */
export const useScreenReader = (): boolean | undefined => false;
