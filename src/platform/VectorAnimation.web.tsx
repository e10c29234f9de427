import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';

type VectorAnimationProps = { source: object; height: number };

/** Plays a drawing over and over from the start. */
export const VectorAnimation = ({ source, height }: VectorAnimationProps) => {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!container.current) return undefined;
    const animation = lottie.loadAnimation({ container: container.current, animationData: source });
    return () => animation.destroy();
  }, [source]);
  return <div ref={container} style={{ height }} />;
};
