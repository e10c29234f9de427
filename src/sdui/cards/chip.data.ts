/** The ground of chips for which the service names no colour. */
export const MINT = '#CAF8EC';
