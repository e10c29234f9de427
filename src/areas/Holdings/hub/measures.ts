export const HOLDING_ROW_HEIGHT = 64;

/** Shared with the column titles, which are aligned with the pills. */
export const PERFORMANCE_PILL_WIDTH = 60;
