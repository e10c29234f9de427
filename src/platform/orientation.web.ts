/** Browsers control their own orientation. */
export const lockPortrait = () => {};
