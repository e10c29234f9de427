import { useEffect, useMemo, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import { useReducedMotion } from '../../../platform/reducedMotion';
import { type Motion, withRest } from './motion';

const linear = (time: number) => time;

const follow = (progress: Animated.Value, { frames }: Motion) => {
  const values = frames.map((frame) => withRest(frame.values));
  const inputRange = frames.map(({ at }) => at);
  const read = (key: keyof (typeof values)[number]) =>
    progress.interpolate({ inputRange, outputRange: values.map((value) => value[key]) });
  const rotate = progress.interpolate({ inputRange, outputRange: values.map((value) => `${value.rotate}deg`) });
  return {
    opacity: read('opacity'),
    transform: [
      { translateX: read('translateX') },
      { translateY: read('translateY') },
      { rotate },
      { scale: read('scale') },
    ],
  };
};

/** Style of a repeating animation. Pauses while `isMoving` is false; stays still with reduced motion. */
export const useMotion = (motion: Motion, isMoving = true) => {
  const [progress] = useState(() => new Animated.Value(0));
  const moves = !useReducedMotion() && isMoving;
  useEffect(() => {
    if (!moves) return undefined;
    const { duration, delay, once = false } = motion;
    progress.setValue(0);
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      delay,
      easing: linear,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    });
    const running = once ? run : Animated.loop(run);
    running.start();
    return () => running.stop();
  }, [progress, motion, moves]);
  return useMemo(() => follow(progress, motion), [progress, motion]);
};
