import { type LinearScale, toValue } from '../../kit/linearScale';

const units = [
  [1, ''],
  [1e3, 'K'],
  [1e6, 'M'],
  [1e9, 'B'],
  [1e12, 'T'],
] as const;

/** 1238.59 is "1K", "1.2K" or "1.24K". */
const abbreviate = (value: number, decimals: number) => {
  const write = (size: number) => (value / size).toFixed(decimals).replace(/^-(?=[0.]+$)/, '');
  // What rounds to a thousand of one unit is written in the next.
  const [size, letter] = units.find(([unit]) => Math.abs(Number(write(unit))) < 1000) ?? [1e12, 'T'];
  return write(size) + letter;
};

export type LabelFormat = (value: number) => string;

/** The amounts at the lines of the grid, from the top, with as few decimals as tell them apart. */
export const makeAxisLabels = (y: LinearScale, square: number, count: number, format?: LabelFormat) => {
  const values = Array.from({ length: count }, (_, row) => toValue(y, row * square));
  if (format) return values.map((value) => format(value).toUpperCase());
  const labelsWith = (decimals: number) => values.map((value) => abbreviate(value, decimals));
  return [0, 1].map(labelsWith).find((labels) => new Set(labels).size === labels.length) ?? labelsWith(2);
};
