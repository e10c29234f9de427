type Span = readonly [start: number, end: number];

/** Which place on the screen a value has. A plain record, so that gestures can use it on the drawing thread. */
export interface LinearScale {
  domain: Span;
  range: Span;
}

const translate = (value: number, from: Span, to: Span) => {
  'worklet';
  // Values that are all the same lie in the middle.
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
