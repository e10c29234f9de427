import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useInert } from '../../../platform/inert';
import { touches } from '../../foundations/layout/touches';
import { useTween } from './useTween';

const above = -25;

type FadeInContainerProps = {
  show?: boolean;
  duration?: number;
  fadeOutDuration?: number;
  /** Delays only the fade: the slide starts immediately. */
  delay?: number;
  animate?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const FadeInContainer = ({
  show = false,
  duration = 300,
  fadeOutDuration = duration,
  delay = 0,
  animate = true,
  style,
  children,
}: FadeInContainerProps) => {
  const time = show ? duration : fadeOutDuration;
  const opacity = useTween(show ? 1 : 0, { start: 0, duration: time, delay: show ? delay : 0 });
  const translateY = useTween(show ? 0 : above, { start: above, duration: time });
  return (
    <Animated.View
      {...useInert(!show)}
      style={[style, animate && { opacity, transform: [{ translateY }] }, show ? touches.content : touches.none]}
    >
      {children}
    </Animated.View>
  );
};
