import { Animated } from 'react-native';

import { type SizeProps, useSize } from './useSize';
import type { ContainerProps } from './useTween';

export const Height = ({
  fromValue,
  toValue,
  animate,
  duration,
  delay,
  easing,
  disableZeroHeights = false,
  style,
  ...container
}: ContainerProps & SizeProps & { disableZeroHeights?: boolean }) => {
  const height = useSize({ fromValue, toValue, animate, duration, delay, easing }, disableZeroHeights);
  return <Animated.View {...container} style={[{ height }, style]} />;
};
