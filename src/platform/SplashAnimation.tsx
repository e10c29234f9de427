import LottieView from 'lottie-react-native';
import type { ReactNode } from 'react';

import animation from '../../assets/splash.json';

type SplashAnimationProps = {
  height: number;
  /** Shown until the player has loaded. Not needed here, as it is available immediately. */
  still: ReactNode;
};

export const SplashAnimation = ({ height }: SplashAnimationProps) => (
  <LottieView source={animation as never} autoPlay loop style={{ height, aspectRatio: animation.w / animation.h }} />
);
