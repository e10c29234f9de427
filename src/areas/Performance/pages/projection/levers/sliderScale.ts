export interface SliderScale {
  minValueShown: number;
  minValueAllowed: number;
  maxValueAllowed: number;
  notchValue: number;
  notchSpacing: number;
}

/** What the scale shows when it is scrolled so far, within what may be chosen. */
export const convertScrollOffsetToValue = (
  offset: number,
  { minValueShown, minValueAllowed, maxValueAllowed, notchValue, notchSpacing }: SliderScale,
) => {
  const value = (offset / notchSpacing) * notchValue + minValueShown;
  return Math.min(Math.max(value, minValueAllowed), maxValueAllowed);
};

export const convertValueToScrollOffset = (
  value: number,
  { minValueShown, notchValue, notchSpacing }: Pick<SliderScale, 'minValueShown' | 'notchValue' | 'notchSpacing'>,
) => ((value - minValueShown) / notchValue) * notchSpacing;

/** The notch that is felt when the scale comes to a value, if it has moved on by one since the last. */
export const findFeltNotch = (value: number, last: number, notchValue: number) => {
  const distance = Math.abs(value - last);
  return distance >= notchValue || distance < 1 ? Math.round(value / notchValue) * notchValue : undefined;
};
