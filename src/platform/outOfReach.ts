/** For a view that others cover: touches and screen readers pass over it. */
export const useOutOfReach = (isAway: boolean) =>
  ({ 'aria-hidden': isAway, pointerEvents: isAway ? 'none' : 'box-none' }) as const;
