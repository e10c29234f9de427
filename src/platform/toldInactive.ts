/** For a button that is announced as disabled, but can be pressed to explain why. */
export const useToldInactive = (isInactive: boolean) => ({ 'aria-disabled': isInactive });
