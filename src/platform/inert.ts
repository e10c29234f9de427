/** For a visual copy of other content: screen readers and the Tab key skip it. */
export const hiddenFromScreenReaders = { 'aria-hidden': true } as const;

/** For a covered view: touches and screen readers skip it. */
export const useInert = (isAway: boolean) =>
  ({ 'aria-hidden': isAway, pointerEvents: isAway ? 'none' : 'box-none' }) as const;
