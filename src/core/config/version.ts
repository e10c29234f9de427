/** Build number in the app stores, and number of the over-the-air update on top of it. */
export const version = { native: 276, ota: 0 };
