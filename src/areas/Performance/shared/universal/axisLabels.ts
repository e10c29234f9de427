import { type LinearScale, toValue } from '../../kit/linearScale';
import { formatByPattern } from '../data/formatByPattern';

const patterns = ['0a', '0.0a', '0.00a'];

/** The amounts at the lines of the grid, from the top, with as few decimals as tell them apart. */
export const makeAxisLabels = (y: LinearScale, gridSquareSize: number, count: number, customFormat?: string) => {
  const values = Array.from({ length: count }, (_, row) => toValue(y, row * gridSquareSize));
  const labelsIn = (pattern: string) => values.map((value) => formatByPattern(value, pattern).toUpperCase());
  if (customFormat) return labelsIn(customFormat);
  const choices = patterns.map(labelsIn);
  return choices.find((labels) => new Set(labels).size === labels.length) ?? choices.at(-1) ?? [];
};
