import { type ComponentProps, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import { useReducedMotion } from '../../../platform/reducedMotion';

export type ContainerProps = ComponentProps<typeof Animated.View>;

export type Timing = { duration?: number; delay?: number; easing?: EasingFunction };

type TweenOptions = Timing & {
  /** Where the value starts; without it, at the first target, so that nothing moves. */
  start?: number;
  /** Sizes and colours can't be moved by the system: they are stepped in JavaScript. */
  stepped?: boolean;
  /** When this changes the value jumps to its target. */
  jumpWith?: string;
};

/**
 * A number that moves to its target whenever that changes, from wherever it is. For people who want less motion it is
 * there at once.
 */
export const useTween = (
  target: number,
  { start = target, duration, delay = 0, easing, stepped = false, jumpWith }: TweenOptions,
) => {
  const [value] = useState(() => new Animated.Value(start));
  const heading = useRef(start);
  const ends = useRef(jumpWith);
  const isReduced = useReducedMotion();

  useLayoutEffect(() => {
    const jumps = isReduced || ends.current !== jumpWith;
    ends.current = jumpWith;
    if (jumps) value.setValue(target);
    else if (heading.current !== target) {
      Animated.timing(value, {
        toValue: target,
        duration,
        delay,
        easing,
        useNativeDriver: hasNativeDriver && !stepped,
      }).start();
    }
    heading.current = target;
  }, [value, target, duration, delay, easing, stepped, jumpWith, isReduced]);

  useEffect(() => () => value.stopAnimation(), [value]);
  return value;
};

export type TwoStates = Timing & {
  animate?: boolean;
  fromValue?: number;
  toValue?: number;
  /** Whether a container that is first shown with `animate` starts at its target. */
  instant?: boolean;
};

/** The value of a container that moves between two ends. */
export const useTwoStates = ({ animate = false, fromValue = 0, toValue = 0, instant = true, ...timing }: TwoStates) => {
  const target = animate ? toValue : fromValue;
  return useTween(target, { start: instant ? target : fromValue, ...timing });
};
