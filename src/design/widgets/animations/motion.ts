import type { EasingFunction } from 'react-native';

type Values = { opacity?: number; scale?: number; translateX?: number; translateY?: number; rotate?: number };

type Frame = { at: number; values: Values };

/** A movement that is known beforehand, so that it can run without a line of the app's own code. */
export type Motion = {
  duration: number;
  delay?: number;
  /** Otherwise it goes on for ever. */
  once?: boolean;
  /** What is where at which part of the time, from 0 to 1. Between two frames everything goes straight on. */
  frames: readonly Frame[];
};

const SAMPLES = 10;

/** The frames of a way from one value to another that is not covered evenly. */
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

/** What a frame says of each value: one that it leaves out is at rest. */
export const withRest = ({ opacity = 1, scale = 1, translateX = 0, translateY = 0, rotate = 0 }: Values) => ({
  opacity,
  scale,
  translateX,
  translateY,
  rotate,
});
