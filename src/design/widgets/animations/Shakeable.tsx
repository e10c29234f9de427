import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import type { ContainerProps } from './useTween';

export type ShakeHandle = { shake: () => void };

/** Adds `shake` to the handle. Returns the animated offset. */
export const useShake = (handle: Ref<ShakeHandle> | undefined) => {
  const [translateX] = useState(() => new Animated.Value(0));
  useImperativeHandle(
    handle,
    () => ({
      shake: () => {
        const moves = [-14, 8, -4, 1, 0].map((toValue) =>
          Animated.timing(translateX, { toValue, duration: 40, useNativeDriver: hasNativeDriver }),
        );
        Animated.sequence(moves).start();
      },
    }),
    [translateX],
  );
  return { translateX };
};

export const Shakeable = ({ ref, style, ...container }: Omit<ContainerProps, 'ref'> & { ref?: Ref<ShakeHandle> }) => {
  const { translateX } = useShake(ref);
  return <Animated.View {...container} style={[style, { transform: [{ translateX }] }]} />;
};
