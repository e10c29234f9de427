import { numberFormat } from './numberFormat';

/** Dollars and cents for places that draw them apart: "$1,234" and "50", from one rounding. */
export const splitAmount = (amount: number, signed = false) => {
  const [dollars = '', cents = ''] = numberFormat.formatAsDollars(amount, 2, signed).split('.');
  return { dollars, cents };
};
