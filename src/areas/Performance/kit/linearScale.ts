type Span = readonly [start: number, end: number];

/** Maps values to pixels. A plain object, so that worklets can use it on the UI thread. */
export interface LinearScale {
  domain: Span;
  range: Span;
}

const translate = (value: number, from: Span, to: Span) => {
  'worklet';
  // A range of equal values maps to the middle.
  const part = from[0] === from[1] ? 0.5 : (value - from[0]) / (from[1] - from[0]);
  return to[0] + part * (to[1] - to[0]);
};

export const toPixels = (scale: LinearScale, value: number) => {
  'worklet';
  return translate(value, scale.domain, scale.range);
};

export const toValue = (scale: LinearScale, pixels: number) => {
  'worklet';
  return translate(pixels, scale.range, scale.domain);
};
