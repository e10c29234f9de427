import { useEffect, useRef } from 'react';

type VectorAnimationProps = { source: object; height: number };

// A start that is over sooner is not delayed by the player.
const patience = 1000;

/** Plays a drawing over and over from the start, for those who have to wait. */
export const VectorAnimation = ({ source, height }: VectorAnimationProps) => {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let stop = () => {};
    const play = async () => {
      let isWanted = true;
      stop = () => {
        isWanted = false;
      };
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (!isWanted || !container.current) return;
      const animation = lottie.loadAnimation({ container: container.current, animationData: source });
      stop = () => animation.destroy();
    };
    const timer = setTimeout(() => void play().catch(() => {}), patience);
    stop = () => clearTimeout(timer);
    return () => stop();
  }, [source]);
  return <div ref={container} style={{ height }} />;
};
