/** For a copy of what stands elsewhere, too: readers and the Tab key pass over it. */
export const seenOnly = { 'aria-hidden': true } as const;

/** For a view that others cover: touches and screen readers pass over it. */
export const useOutOfReach = (isAway: boolean) =>
  ({ 'aria-hidden': isAway, pointerEvents: isAway ? 'none' : 'box-none' }) as const;
