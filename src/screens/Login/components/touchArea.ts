/** Around what is smaller than a finger. */
export const touchArea = { top: 10, bottom: 10, left: 10, right: 10 };
