/** Default background colour of chips. */
export const MINT = '#CAF8EC';
