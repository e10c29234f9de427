import { numberFormat } from './numberFormat';
import { readDate } from './readDate';
import { splitAmount } from './splitAmount';
import { stringUtils } from './stringUtils';

// Arguments, then the expected result.
const cases: Record<keyof typeof numberFormat, unknown[][]> = {
  formatAsDollars: [
    [1234.5, '$1,234.50'],
    [1234.5, 0, '$1,235'],
    [1234.56, 1, '$1,234.6'],
    [-20, '-$20.00'],
    [1.005, '$1.00'],
    [999999.999, '$1,000,000.00'],
    [-0, '$0.00'],
    [-0.001, '$0.00'],
    [5, 2, true, '+$5.00'],
    [-5, 2, true, '-$5.00'],
    [0.001, 2, true, '$0.00'],
    [Number.NaN, '$0.00'],
  ],
  formatAsBalance: [
    [1234.5, '$1,234.50'],
    [0, '$0.00'],
    [null, '$---.--'],
  ],
  formatAsPrettyDollars: [
    [1.005, '$1.01'],
    [8.345, '$8.35'],
    [1e-7, '$0.00'],
    [123456789.125, '$123,456,789.13'],
  ],
  formatAsPercent: [
    [0, '+0.00%'],
    [0, 2, false, '0.00%'],
    [-0.031, 1, '-3.1%'],
    [0.1234, 0, '+12%'],
    [0.07, -1, false, '7%'],
    [0.0726, -1, false, '7.3%'],
    [12.5, '+1,250.00%'],
    [-0.000001, '0.00%'],
  ],
  formatWithCommas: [
    [100000, '100,000'],
    [1234.56, 1, '1,234.6'],
    [-1234, '-1,234'],
  ],
  formatDollarsWithScale: [
    [1500, 1, false, '$1500'],
    [1500, 1, true, '$1.5K'],
    [2500000, 2, false, '$2.5M'],
    [1000000, 1, true, '$1M'],
    [999.99, 1, true, '$1000'],
    [100, 0, true, '$100'],
    [0.5, 1, true, '$0'],
    [-100, 1, true, '$0'],
    [Number.NaN, 1, true, '$0'],
  ],
  formatAsAbbreviated: [
    [999, 999],
    [1000, '1.0k'],
    [1500, '1.5k'],
    [999950, '1.0m'],
    [2.5e9, '2.5b'],
    [1e16, '10000.0t'],
    [0, '0'],
    [undefined, '0'],
    [Number.NaN, '0'],
  ],
  toValidValue: [
    [1.005, 1.01],
    [10.999, 11],
    ['$1,234.567', 1234.57],
    ['(5.25)', -5.25],
    ['', 0],
    [undefined, 0],
    [{}, 0],
    [Number.NaN, Number.NaN],
  ],
  toValidPercent: [[0.33333, 0.3333]],
  getDecimals: [
    [12.345, 2, '.35'],
    [0.123456, 5, '.12346'],
    [-12.5, 1, '.5'],
  ],
  getAfterDecimal: [
    [12.5, '5'],
    [12, ''],
  ],
};

test.each(Object.entries(cases))('%s', (name, rows) => {
  const format = numberFormat[name as keyof typeof numberFormat] as (...args: unknown[]) => unknown;
  for (const row of rows) expect([...row.slice(0, -1), format(...row.slice(0, -1))]).toEqual(row);
});

test('dollars and cents shown separately come from one rounding', () => {
  expect(splitAmount(1999.999)).toEqual({ dollars: '$2,000', cents: '00' });
  expect(splitAmount(-0.5, true)).toEqual({ dollars: '-$0', cents: '50' });
});

test('a date without a time is a local day, one with a time is a moment', () => {
  expect(readDate('2024-05-06')).toEqual(new Date(2024, 4, 6));
  expect(readDate('2024-05-06T12:30:00Z')).toEqual(new Date(Date.UTC(2024, 4, 6, 12, 30)));
});

test('truncated texts have exactly the requested length', () => {
  const text = 'x'.repeat(50);
  expect(stringUtils.truncate(text, 50)).toBe(text);
  expect(stringUtils.truncate(text, 40)).toBe(`${'x'.repeat(37)}...`);
  expect(stringUtils.truncate(text, 2)).toBe('...');
  // Truncation never splits a character.
  const family = '👨‍👩‍👧';
  for (const last of ['🚀', family, '👍🏽', 'e\u0301']) {
    expect(stringUtils.truncate(`${'x'.repeat(36)}${last}${text}`, 40)).toBe(`${'x'.repeat(36)}...`);
  }
});
