import LottieView from 'lottie-react-native';

import animation from '../../assets/splash.json';

/** Plays over and over from the start. */
export const SplashAnimation = ({ height }: { height: number }) => (
  <LottieView source={animation as never} autoPlay loop style={{ height, aspectRatio: animation.w / animation.h }} />
);
