/**
 * Fraction rounded to the displayed precision (percent with two decimals), so that 0.00% counts as neither gain nor
 * loss.
 */
export const roundChange = (fraction: number | null | undefined) => Number((fraction ?? 0).toFixed(4)) + 0;
