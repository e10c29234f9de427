import type { ComponentProps } from 'react';
import { Animated } from 'react-native';

import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { useInfiniteOpacityPulse } from './useInfiniteOpacityPulse';

type LoaderBoxProps = ComponentProps<typeof Animated.View> & {
  animated?: boolean;
};

/** Grey placeholder for loading content. */
export const LoaderBox = ({ animated = false, ...view }: LoaderBoxProps) =>
  animated ? <PulsingBox {...view} /> : <StillBox {...view} />;

const StillBox = ({ style, ...view }: ComponentProps<typeof Animated.View>) => {
  const backgroundColor = useColorSetting_DEPRECATED('loader-box');
  return <Animated.View {...view} style={[{ backgroundColor, borderRadius: 4 }, style]} />;
};

const PulsingBox = ({ style, ...view }: ComponentProps<typeof Animated.View>) => (
  <StillBox {...view} style={[style, useInfiniteOpacityPulse({ initial: 1 })]} />
);
