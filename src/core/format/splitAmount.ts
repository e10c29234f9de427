import { numberFormat } from './numberFormat';

/** Splits an amount into "$1,234" and "50" from one rounding, for layouts that style them separately. */
export const splitAmount = (amount: number, signed = false) => {
  const [dollars = '', cents = ''] = numberFormat.formatAsDollars(amount, 2, signed).split('.');
  return { dollars, cents };
};
