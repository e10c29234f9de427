import { type ComponentProps, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import { useReducedMotion } from '../../../platform/reducedMotion';

export type ContainerProps = ComponentProps<typeof Animated.View>;

export type Timing = { duration?: number; delay?: number; easing?: EasingFunction };

type TweenOptions = Timing & {
  /** Initial value. Defaults to the first target, so that nothing moves. */
  start?: number;
  /** Animate in JavaScript. Needed for sizes and colours, which the system can't animate. */
  stepped?: boolean;
  /** When this changes, the value jumps to its target. */
  jumpWith?: string;
};

/** A number that animates to each new target from its current value. With reduced motion it jumps there. */
export const useTween = (
  target: number,
  { start = target, duration, delay = 0, easing, stepped = false, jumpWith }: TweenOptions,
) => {
  const [held, setHeld] = useState(() => ({ jumpWith, value: new Animated.Value(start) }));
  // The new value applies in this render: phones would measure the content at the old size, and keep it.
  if (held.jumpWith !== jumpWith) setHeld({ jumpWith, value: new Animated.Value(target) });
  const { value } = held;
  const heading = useRef(start);
  const latest = useRef(value);
  const isReduced = useReducedMotion();

  useLayoutEffect(() => {
    const jumps = isReduced || latest.current !== value;
    latest.current = value;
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
  }, [value, target, duration, delay, easing, stepped, isReduced]);

  useEffect(() => () => value.stopAnimation(), [value]);
  return value;
};

export type TwoStates = Timing & {
  animate?: boolean;
  fromValue?: number;
  toValue?: number;
  /** Whether a container that first renders with `animate` starts at its target. */
  instant?: boolean;
};

/** Value of a container that animates between two ends. */
export const useTwoStates = ({ animate = false, fromValue = 0, toValue = 0, instant = true, ...timing }: TwoStates) => {
  const target = animate ? toValue : fromValue;
  return useTween(target, { start: instant ? target : fromValue, ...timing });
};
