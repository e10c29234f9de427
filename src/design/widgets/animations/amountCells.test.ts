import { getAmountScale, getCharacterCellData } from './amountCells';

const cells = (amount: string) =>
  getCharacterCellData(amount)
    .map((cell) => cell || '_')
    .join('');

test.each([
  ['', '_'.repeat(26)],
  ['$1234', `$_1_2_3_4${'_'.repeat(17)}`],
  ['$1,234', `$_1,2_3_4${'_'.repeat(17)}`],
  ['$12,345', `$_1_2,3_4_5${'_'.repeat(15)}`],
  ['$1,234.56', `$_1,2_3_4_._5_6${'_'.repeat(11)}`],
  ['12345678901234', '1_2_3_4_5_6_7_8_9_0_1_2_3_4'],
])('the digits of “%s” keep their cells', (amount, expected) => {
  expect(cells(amount)).toBe(expected);
});

test('longer amounts are smaller, down to a limit', () => {
  const scales = [0, 2, 3, 9, 13, 20].map((length) => getAmountScale('1'.repeat(length)).toFixed(3));
  expect(scales).toEqual(['1.000', '1.000', '0.945', '0.618', '0.400', '0.400']);
});
