import { useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';
import type { PulseOptions } from './useInfiniteOpacityPulse';

// A CSS animation, so that it continues while JavaScript is busy.
const createPulse = (initial: number, other: number, duration: number) =>
  StyleSheet.create({
    pulse: {
      animationKeyframes: [{ '0%': { opacity: initial }, '50%': { opacity: other }, '100%': { opacity: initial } }],
      animationDuration: `${2 * duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
    } as ViewStyle,
  }).pulse;

/** Opacity that pulses continuously, unless reduced motion is on. */
export const useInfiniteOpacityPulse = ({ initial, from = 0.4, to = 1, duration = 1000 }: PulseOptions) => {
  const isReduced = useReducedMotion();
  const other = initial === from ? to : from;
  const pulse = useMemo(() => createPulse(initial, other, duration), [initial, other, duration]);
  return isReduced ? { opacity: initial } : pulse;
};
