import {
  type RawPerformanceRow,
  sampleEvenlySpaced,
  sanitizeAccountStrategyPerformanceReport,
  sanitizeAccountStrategyPerformanceRows,
} from './sanitizeReport';

const row = (positionValue: number | null, rest: Partial<RawPerformanceRow> = {}): RawPerformanceRow => ({
  timestamp: '2026-03-02T15:30:00',
  positionValue,
  twrPercent: 0.12,
  ...rest,
});

const texts = (rows: RawPerformanceRow[], ...domain: Parameters<typeof sanitizeAccountStrategyPerformanceRows>[1][]) =>
  sanitizeAccountStrategyPerformanceRows(rows, domain[0]).map(({ y, y0, primaryValue }) => [y, y0, primaryValue]);

test('long periods are reduced to evenly spaced rows, and a day keeps all of its rows', () => {
  const sampleIndexes = (length: number) => sampleEvenlySpaced([...Array(length).keys()], 100);
  expect(sampleIndexes(101)).toHaveLength(101);
  expect(sampleIndexes(102).slice(0, 3)).toEqual([0, 2, 3]);
  expect(sampleIndexes(250).slice(0, 6)).toEqual([0, 3, 5, 8, 10, 13]);
  expect(sampleIndexes(250).at(-1)).toBe(249);

  const report = sanitizeAccountStrategyPerformanceReport({
    oneDay: Array(500).fill(row(1)),
    all: Array(500).fill(row(1)),
  });
  expect(report?.d1).toHaveLength(500);
  expect(report?.all).toHaveLength(101);
  expect(report?.y1).toEqual([]);
});

test('a sold position is worth $0, and only a missing value is replaced by the return', () => {
  expect(texts([row(0), row(0), row(5), row(7)], 'positionValue')).toEqual([
    [0, 0, '$0.00'],
    [5, 0, '$5.00'],
    [7, 0, '$7.00'],
  ]);
  expect(texts([row(1000), row(null), row(1234.5)], 'positionValue')).toEqual([
    [1000, 1000, '$1,000.00'],
    [0.12, 1000, '12.00%'],
    [1234.5, 1000, '$1,234.50'],
  ]);
  expect(texts([row(1)])).toEqual([[0.12, 0.12, '12.00%']]);
  expect(texts([row(1, { changeDollars: -3 })], 'changeDollars')).toEqual([[-3, -3, '-$3.00']]);
});
