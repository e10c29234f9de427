/** Same variables for every query of the questions, so that they share one cached response. */
export const FEED = { limit: 30 };
