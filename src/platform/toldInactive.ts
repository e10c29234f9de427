/** For a button that is inactive to readers, but takes presses to say why. */
export const useToldInactive = (isInactive: boolean) => ({ 'aria-disabled': isInactive });
