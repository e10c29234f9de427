/** The same for all who show questions: one answer serves them all. */
export const FEED = { limit: 30 };
