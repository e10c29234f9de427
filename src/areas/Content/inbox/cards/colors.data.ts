/** Background of a badge on a picture. */
export const BADGE = 'rgba(32, 33, 36, 0.2)';

/** Scrim colors for a picture with text at its top and in its lower half. */
export const TOP_AND_BOTTOM_SHADE = [
  'rgba(0, 0, 0, 0.5)',
  'rgba(0, 0, 0, 0.2)',
  'rgba(0, 0, 0, 0.58)',
  'rgba(0, 0, 0, 0.7)',
] as const;
