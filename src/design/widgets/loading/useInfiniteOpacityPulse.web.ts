import { useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';
import type { PulseOptions } from './useInfiniteOpacityPulse';

// Stepped by the browser, it goes on while the page is busy loading.
const createPulse = (initial: number, other: number, duration: number) =>
  StyleSheet.create({
    pulse: {
      animationKeyframes: [{ '0%': { opacity: initial }, '50%': { opacity: other }, '100%': { opacity: initial } }],
      animationDuration: `${2 * duration}ms`,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'ease-in-out',
    } as ViewStyle,
  }).pulse;

/** An opacity that goes up and down as long as it is shown, but not for people who want less motion. */
export const useInfiniteOpacityPulse = ({ initial, from = 0.4, to = 1, duration = 1000 }: PulseOptions) => {
  const isReduced = useReducedMotion();
  const other = initial === from ? to : from;
  const pulse = useMemo(() => createPulse(initial, other, duration), [initial, other, duration]);
  return isReduced ? { opacity: initial } : pulse;
};
