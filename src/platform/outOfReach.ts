/** For a view that others cover: screen readers pass over it. */
export const useOutOfReach = (isAway: boolean) => ({ 'aria-hidden': isAway });
