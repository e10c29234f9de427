import { numberFormat } from '../../../../core/format/numberFormat';

const { formatAsDollars, formatAsPercent } = numberFormat;

const withoutSign = (text: string) => text.replace('-', '');

export const dollarMagnitude = (dollars: number) =>
  Number.isFinite(dollars) ? withoutSign(formatAsDollars(dollars)) : '$---.--';

export const percentMagnitude = (ratio: number) =>
  Number.isFinite(ratio) ? withoutSign(formatAsPercent(ratio, 2, false)) : '--%';

/** Sign of the rounded value: 0 has none. */
const signOf = (value: number, decimals: number) => Math.sign(Number(value.toFixed(decimals)));

/**
 * Formats a change in dollars and as a percentage, without signs: an arrow beside it shows that of the dollars. After a
 * deposit the percentage can have the opposite sign, and then includes it.
 */
export const changeText = ({ changeDollars, changePercent }: { changeDollars: number; changePercent: number }) => {
  const isOpposite = signOf(changeDollars, 2) * signOf(changePercent, 4) < 0;
  const percent = isOpposite ? formatAsPercent(changePercent, 2, true) : percentMagnitude(changePercent);
  return `${dollarMagnitude(changeDollars)} (${percent})`;
};
