export const HOLDING_ROW_HEIGHT = 64;

/** Titles stand exactly over their pills. */
export const PERFORMANCE_PILL_WIDTH = 60;
