import { numberFormat } from '../../../../core/format/numberFormat';
import { dateText } from './dateText';
import type { PerformanceRow } from './performanceRow';
import type { PeriodKey } from './periods';

const names: Record<PeriodKey, string> = {
  d1: 'Past day',
  w1: 'Past week',
  m1: 'Past month',
  m3: 'Past 3 months',
  YTD: 'Year to date',
  y1: 'Past year',
  y3: 'Past 3 years',
  y5: 'Past 5 years',
  all: 'All time',
  lastYear: 'Last year',
};

const { formatAsDollars, formatAsPercent } = numberFormat;

/** Description of a chart for screen readers; empty if there is no line, or no text that shows the unit. */
export const describeCourse = (period: PeriodKey, rows: readonly PerformanceRow[] = []) => {
  const [first, last] = [rows[0], rows.at(-1)];
  const figure = rows.find(({ primaryValue }) => primaryValue)?.primaryValue;
  if (!first || !last || first === last || !figure) return '';
  const isPercent = figure.includes('%');
  const write = (value: number) => (isPercent ? formatAsPercent(value, 2, false) : formatAsDollars(value));
  const [start, end] = [write(first.y), write(last.y)];
  const way = last.y > first.y ? 'up' : 'down';
  const change = start === end ? 'unchanged' : `${way} ${write(Math.abs(last.y - first.y))}`;
  // Deposits raise a balance, too: don't call that a gain.
  const course = isPercent ? `${change}, ` : '';
  const isOneYear = dateText(first.timestamp, 'yyyy') === dateText(last.timestamp, 'yyyy');
  const on = ({ timestamp }: PerformanceRow) => dateText(timestamp, isOneYear ? 'MMM d' : 'MMM d, yyyy');
  return `${names[period]}: ${course}from ${start} on ${on(first)} to ${end} on ${on(last)}.`;
};
