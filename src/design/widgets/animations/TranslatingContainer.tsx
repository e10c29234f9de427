import { Animated, Easing } from 'react-native';

import { type ContainerProps, type TwoStates, useTwoStates } from './useTween';

const settling = Easing.bezier(0.25, 1, 0.5, 1);

type TranslatingContainerProps = ContainerProps &
  TwoStates & { direction?: 'vertical' | 'horizontal'; toValue: number };

export const TranslatingContainer = ({
  direction = 'vertical',
  animate,
  fromValue = 0,
  toValue,
  duration = 300,
  delay,
  easing = settling,
  instant,
  style,
  ...container
}: TranslatingContainerProps) => {
  const offset = useTwoStates({ animate, fromValue, toValue, duration, delay, easing, instant });
  const transform = direction === 'vertical' ? [{ translateY: offset }] : [{ translateX: offset }];
  return <Animated.View {...container} style={[style, { transform }]} />;
};
