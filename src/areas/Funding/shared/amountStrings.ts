import { numberFormat } from '../../../core/format/numberFormat';

/** How much of an amount was typed behind its point. */
export type AmountFormatOptions = { decimalDot: boolean; decimalPlaces: number };

export const parseAmount = (text?: string | null) => Number.parseFloat((text ?? '').replaceAll(/[^\d.]/g, '')) || 0;

export const formatAmount = (amount: number, options?: AmountFormatOptions) => {
  if (!options) return numberFormat.formatAsDollars(amount, 2);
  const text = numberFormat.formatAsDollars(amount, options.decimalPlaces);
  return options.decimalDot && !options.decimalPlaces ? `${text}.` : text;
};

export const isValidInput = (text: string) => /^\$?\d*(\.\d{0,2})?$/.test(text);

export const normalizeAmountString = (text: string) => text.replaceAll(',', '');

/** What was typed behind the decimals of an amount, in its place. */
export const resetAmountStringPastDecimals = (text: string, places = 2) => {
  const point = text.lastIndexOf('.');
  const surplus = point < 0 ? '' : text.slice(point + 1 + places);
  return surplus || text;
};
