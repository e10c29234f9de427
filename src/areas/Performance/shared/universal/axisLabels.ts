import { type LinearScale, toValue } from '../../kit/linearScale';
import { formatByPattern } from '../data/formatByPattern';

const WHOLE = '0a';
const patterns = [WHOLE, '0.0a', '0.00a'];

const units: Record<string, number> = { K: 1e3, M: 1e6, B: 1e9, T: 1e12 };
const read = (label: string) => Number.parseFloat(label) * (units[label.at(-1) ?? ''] ?? 1);

/** The grid lines are evenly spaced, so the rounded amounts must be, too. */
const areEvenlySpaced = (labels: string[]) => {
  const amounts = labels.map(read);
  return new Set(amounts.slice(1).map((amount, row) => amount - amounts[row]!)).size < 2;
};

/** Labels of the grid lines from the top, with the fewest decimals that keep them distinct and evenly spaced. */
export const makeAxisLabels = (y: LinearScale, gridSquareSize: number, count: number, customFormat?: string) => {
  const values = Array.from({ length: count }, (_, row) => toValue(y, row * gridSquareSize));
  const labelsIn = (pattern: string) => values.map((value) => formatByPattern(value, pattern).toUpperCase());
  if (customFormat) return labelsIn(customFormat);
  const choices = patterns.map(labelsIn);
  const isClear = (labels: string[], index: number) =>
    new Set(labels).size === labels.length && (patterns[index] !== WHOLE || areEvenlySpaced(labels));
  return choices.find(isClear) ?? choices.at(-1) ?? [];
};
