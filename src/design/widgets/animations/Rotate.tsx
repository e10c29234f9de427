import { Animated } from 'react-native';

import { type ContainerProps, type TwoStates, useTwoStates } from './useTween';

export const Rotate = ({
  rotationDegrees,
  animate,
  fromValue = 0,
  duration = 200,
  delay,
  easing,
  instant,
  style,
  ...container
}: ContainerProps & Omit<TwoStates, 'toValue'> & { rotationDegrees: number }) => {
  const toValue = fromValue + rotationDegrees;
  const degrees = useTwoStates({ animate, fromValue, toValue, duration, delay, easing, instant });
  const rotate = degrees.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return <Animated.View {...container} style={[style, { transform: [{ rotate }] }]} />;
};
