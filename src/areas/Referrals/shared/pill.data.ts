/** The same in light and dark mode. */
export const PILL_FILL = '#E9F2FF';
