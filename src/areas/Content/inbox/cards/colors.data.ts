/** Behind a badge on a picture. */
export const BADGE = 'rgba(32, 33, 36, 0.2)';
