import { Animated } from 'react-native';

import { type ContainerProps, type TwoStates, useTwoStates } from './useTween';

export const FadingContainer = ({
  animate,
  fromValue = 0,
  toValue = 1,
  duration = 300,
  delay,
  instant,
  style,
  ...container
}: ContainerProps & Omit<TwoStates, 'easing'>) => {
  const opacity = useTwoStates({ animate, fromValue, toValue, duration, delay, instant });
  return <Animated.View {...container} style={[style, { opacity }]} />;
};
