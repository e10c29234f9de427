import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import { useReducedMotion } from '../../../platform/reducedMotion';

export type PulseOptions = { initial: number; from?: number; to?: number; duration?: number };

/** Opacity that pulses continuously, unless reduced motion is on. */
export const useInfiniteOpacityPulse = ({ initial, from = 0.4, to = 1, duration = 1000 }: PulseOptions) => {
  const [opacity] = useState(() => new Animated.Value(initial));
  const isReduced = useReducedMotion();
  useEffect(() => {
    if (isReduced) return undefined;
    const move = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: hasNativeDriver, isInteraction: false });
    const pulse = Animated.loop(Animated.sequence([move(from), move(to)]), {
      iterations: -1,
      resetBeforeIteration: false,
    });
    pulse.start();
    return () => pulse.stop();
  }, [opacity, from, to, duration, isReduced]);
  return { opacity };
};
