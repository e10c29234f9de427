export interface Shift {
  /** In years from today. */
  timeHorizon: number;
  /** From the chart's left edge. */
  labelShift: number;
  ageButtonShift: number;
}

/** Left edge of an element that is centred on a position, but stays inside the chart. */
export const calculateShiftFromPercent = (part: number, itemWidth: number, chartWidth: number) => {
  const shift = part * chartWidth - itemWidth / 2;
  if (shift < 0) return 0;
  return Math.min(shift, chartWidth - itemWidth);
};

export const calculateRangeOfShifts = (
  labelWidth: number,
  ageButtonWidth: number,
  chartWidth: number,
  count: number,
): Shift[] =>
  Array.from({ length: count }, (_, timeHorizon) => ({
    timeHorizon,
    labelShift: calculateShiftFromPercent(timeHorizon / count, labelWidth, chartWidth),
    ageButtonShift: calculateShiftFromPercent(timeHorizon / count, ageButtonWidth, chartWidth),
  }));

export const getAgeIndex = (shifts: readonly Shift[], shiftIndex: number, currentAge: number) => {
  const shift = shifts[shiftIndex];
  return shift ? shift.timeHorizon + currentAge : 0;
};

const smallStep = 500_000;
const bigStep = 2_000_000;

/** Round amounts for the scale: at most five steps reach the top. */
const getTickStep = (top: number) => {
  let step = smallStep;
  while (top / step > 5) step += step < bigStep ? smallStep : bigStep;
  return step;
};

const roundUpToUpperTick = (value: number, step: number) => step * Math.ceil(value / step);

/** Labels of the grid lines, and the end of the scale. */
export const getAmountScale = (highest: number) => {
  const step = getTickStep(highest);
  const top = roundUpToUpperTick(highest, step) || step;
  return { top, ticks: [0, 1, 2, 3, 4].map((index) => index * step).filter((tick) => tick <= top) };
};
