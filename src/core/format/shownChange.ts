/** A fraction as it is shown, in percent with two decimals: what reads 0.00 is neither gain nor loss. */
export const shownChange = (fraction: number | null | undefined) => Number((fraction ?? 0).toFixed(4)) + 0;
