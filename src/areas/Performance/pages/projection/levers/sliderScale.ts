export interface SliderScale {
  minValueShown: number;
  minValueAllowed: number;
  maxValueAllowed: number;
  notchValue: number;
  notchSpacing: number;
}

/** Value at a scroll position, within the limits. */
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

/** Notch at a value, for haptic feedback, once the value has moved by a notch. */
export const findHapticNotch = (value: number, last: number, notchValue: number) => {
  const distance = Math.abs(value - last);
  return distance >= notchValue || distance < 1 ? Math.round(value / notchValue) * notchValue : undefined;
};
