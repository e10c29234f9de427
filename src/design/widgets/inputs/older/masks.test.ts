import { formatMoney, makeTextMasker, validateMoney } from './masks';

test.each([
  ['12', '12', '12'],
  ['123', '123', '123-'],
  ['12345', '12345', '123-45-'],
  ['1234567890', '123456789', '123-45-6789'],
])('%s in digit groups', (text, raw, formatted) => {
  expect(makeTextMasker([3, 2, 4], '-')(text)).toEqual({ raw, formatted });
});

test.each([
  ['', '', ''],
  ['1234567', '1234567', '$1,234,567'],
  ['5.', '5.', '$5.'],
  ['.5', '.5', '$0.5'],
  ['5.99', '5.99', '$5.99'],
  ['5.994', '5.99', '$5.99'],
  ['5.999', '6.00', '$6.00'],
  ['999.995', '1000.00', '$1,000.00'],
  ['12345678901234567.999', '12345678901234568.00', '$12,345,678,901,234,568.00'],
  ['x', 'x', '$0'],
])('the amount %s', (text, raw, formatted) => {
  expect(formatMoney(text)).toEqual({ raw, formatted });
});

test('an amount must be a valid number', () => {
  expect(['5', '.5', '1,000'].map(validateMoney)).toEqual(['', '', '']);
  expect(['', '.', '5.5.5'].filter((text) => !validateMoney(text))).toEqual([]);
});
