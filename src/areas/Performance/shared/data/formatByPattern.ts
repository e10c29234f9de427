import { numberFormat } from '../../../../core/format/numberFormat';

const units = [
  [1, ''],
  [1e3, 'k'],
  [1e6, 'm'],
  [1e9, 'b'],
  [1e12, 't'],
] as const;

/** 1238.59 is "1k", "1.2k" or "1.24k". */
const abbreviate = (value: number, decimals: number) => {
  const write = (size: number) => (value / size).toFixed(decimals).replace(/^-(?=[0.]+$)/, '');
  // Use the next unit for a value that rounds to 1000.
  const [size, letter] = units.find(([unit]) => Math.abs(Number(write(unit))) < 1000) ?? [1e12, 't'];
  return write(size) + letter;
};

/** Formats a number by a pattern: "$0,00.00" as dollars, "%0,00.00" as a percentage, "0.0a" abbreviated. */
export const formatByPattern = (value: number, pattern: string) => {
  const decimals = /\.(0+)/.exec(pattern)?.[1]?.length ?? 0;
  if (pattern.endsWith('a')) return abbreviate(value, decimals);
  if (pattern.includes('%')) return numberFormat.formatAsPercent(value, decimals, false);
  if (pattern.startsWith('$')) return numberFormat.formatAsDollars(value, decimals);
  return numberFormat.formatWithCommas(value, decimals);
};
