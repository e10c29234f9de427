import { Animated } from 'react-native';

import { type SizeProps, useSize } from './useSize';
import type { ContainerProps } from './useTween';

export const Width = ({
  fromValue,
  toValue,
  animate,
  duration,
  delay,
  disableZeroWidths = false,
  style,
  ...container
}: ContainerProps & Omit<SizeProps, 'easing'> & { disableZeroWidths?: boolean }) => {
  const width = useSize({ fromValue, toValue, animate, duration, delay }, disableZeroWidths);
  return <Animated.View {...container} style={[{ width }, style]} />;
};
