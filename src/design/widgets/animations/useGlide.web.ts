import { useLayoutEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';
import type { Place } from './useGlide';
import type { Timing } from './useTween';

const transformOf = ({ translateX = 0, translateY = 0, scale = 1 }: Place): ViewStyle => ({
  transform: [{ translateX }, { translateY }, { scale }],
});

// CSS transition: runs without re-rendering.
const useTransition = (property: string, duration: number) => {
  const isReduced = useReducedMotion();
  return {
    transitionProperty: property,
    transitionDuration: isReduced ? '0ms' : `${duration}ms`,
    transitionTimingFunction: 'cubic-bezier(0.3, 1, 0.5, 1)',
  } as ViewStyle;
};

/** Whether the element has been painted before: browsers only animate from a painted state. */
const useIsPainted = (isThereFromTheStart: boolean) => {
  const [isPainted, setIsPainted] = useState(isThereFromTheStart);
  useLayoutEffect(() => {
    const frame = requestAnimationFrame(() => setIsPainted(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPainted;
};

export const useGlide = (target: Place, { from, duration = 500 }: Timing & { from?: Place } = {}) => {
  const isPainted = useIsPainted(!from);
  return [transformOf(isPainted ? target : (from ?? target)), useTransition('transform', duration)];
};

export const useGlidingWidth = (width: number, duration: number) => [{ width }, useTransition('width', duration)];
