import { calculateRangeOfShifts, getAmountScale } from './placement';

test('the label and the age stay inside the chart', () => {
  const shifts = calculateRangeOfShifts(212, 100, 320, 41);
  expect(shifts[20]?.ageButtonShift).toBeCloseTo(106.1, 1);
  expect([shifts[0]?.labelShift, shifts[40]?.labelShift]).toEqual([0, 108]);
});

test.each([
  [0, 500_000, [0, 500_000]],
  [1_200_000, 1_500_000, [0, 500_000, 1_000_000, 1_500_000]],
  [3_200_000, 4_000_000, [0, 1_000_000, 2_000_000, 3_000_000, 4_000_000]],
  [12_000_000, 12_000_000, [0, 4_000_000, 8_000_000, 12_000_000]],
])('a highest amount of %d', (highest, top, ticks) => {
  expect(getAmountScale(highest)).toEqual({ top, ticks });
});
