/** Dark enough for white text on any image. */
export const SHADE = 'rgba(0, 0, 0, 0.58)';
export const STRONG_SHADE = 'rgba(0, 0, 0, 0.7)';
/** Behind a whole block of text. */
export const DEEP_SHADE = 'rgba(0, 0, 0, 0.8)';
export const NO_SHADE = 'rgba(0, 0, 0, 0)';
