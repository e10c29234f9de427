/** Behind a badge on a picture. */
export const BADGE = 'rgba(32, 33, 36, 0.2)';

/** For a picture with a line at its top and a title from its middle on. */
export const SHADE_AT_BOTH_ENDS = [
  'rgba(0, 0, 0, 0.5)',
  'rgba(0, 0, 0, 0.2)',
  'rgba(0, 0, 0, 0.58)',
  'rgba(0, 0, 0, 0.7)',
] as const;
