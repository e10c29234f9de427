import { HOLDING_ROW_HEIGHT } from '../hub/measures';

/** Number of holdings that the service sends for each card. */
export const MAX_MOVERS = 5;

/** Height of a card with so many holdings, including the space below it. */
export const cardHeight = (holdings: number) => 52 + Math.max(holdings * (HOLDING_ROW_HEIGHT + 1) - 5, 0);

export const PAGINATION_HEIGHT = 24;
