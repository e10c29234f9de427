import type { EasingFunction } from 'react-native';

type Values = { opacity?: number; scale?: number; translateX?: number; translateY?: number; rotate?: number };

type Frame = { at: number; values: Values };

/** An animation that is fully known in advance, so that it can run without JavaScript. */
export type Motion = {
  duration: number;
  delay?: number;
  /** By default it repeats for ever. */
  once?: boolean;
  /** Keyframes: values at points of the duration from 0 to 1, with linear steps between them. */
  frames: readonly Frame[];
};

const SAMPLES = 10;

/** Keyframes that approximate an easing curve from one value to another. */
export const along = (
  [from, to]: readonly [from: number, to: number],
  [start, end]: readonly [start: number, end: number],
  easing: EasingFunction,
  valuesAt: (value: number) => Values,
): Frame[] =>
  Array.from({ length: SAMPLES + 1 }, (_, sample) => {
    const part = sample / SAMPLES;
    return { at: start + (end - start) * part, values: valuesAt(from + (to - from) * easing(part)) };
  });

/** Fills missing values of a keyframe with their neutral value. */
export const withRest = ({ opacity = 1, scale = 1, translateX = 0, translateY = 0, rotate = 0 }: Values) => ({
  opacity,
  scale,
  translateX,
  translateY,
  rotate,
});
