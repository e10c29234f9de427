import LottieView from 'lottie-react-native';

type VectorAnimationProps = { source: object; height: number };

/** Plays a drawing over and over from the start. */
export const VectorAnimation = ({ source, height }: VectorAnimationProps) => (
  <LottieView source={source as never} autoPlay loop style={{ height, aspectRatio: aspectRatioOf(source) }} />
);

const aspectRatioOf = (source: object) => {
  const { w, h } = source as { w: number; h: number };
  return w / h;
};
