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
const useIsPlaced = (isThereFromTheStart: boolean) => {
  const [isPlaced, setIsPlaced] = useState(isThereFromTheStart);
  useLayoutEffect(() => {
    const frame = requestAnimationFrame(() => setIsPlaced(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPlaced;
};

export const useGlide = (target: Place, { from, duration = 500 }: Timing & { from?: Place } = {}) => {
  const isPlaced = useIsPlaced(!from);
  return [transformOf(isPlaced ? target : (from ?? target)), useTransition('transform', duration)];
};

export const useGlidingWidth = (width: number, duration: number) => [{ width }, useTransition('width', duration)];
