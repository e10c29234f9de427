/** For a button that is announced as disabled, but can be pressed to explain why. */
export const useAriaDisabled = (isInactive: boolean) => ({ 'aria-disabled': isInactive });
