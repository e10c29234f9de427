/** Dark enough for white text on any picture. */
export const SHADE = 'rgba(0, 0, 0, 0.58)';
export const STRONG_SHADE = 'rgba(0, 0, 0, 0.7)';
export const NO_SHADE = 'rgba(0, 0, 0, 0)';
