import LottieView from 'lottie-react-native';
import type { ReactNode } from 'react';

import animation from '../../assets/splash.json';

type SplashAnimationProps = {
  height: number;
  /** Shown until the player is there, which here it is at once. */
  still: ReactNode;
};

/** Plays over and over from the start. */
export const SplashAnimation = ({ height }: SplashAnimationProps) => (
  <LottieView source={animation as never} autoPlay loop style={{ height, aspectRatio: animation.w / animation.h }} />
);
