import { type ReactNode, useEffect, useRef, useState } from 'react';

// Delay before loading the player, so that it doesn't slow down a fast start.
const playDelay = 2000;

type SplashAnimationProps = { height: number; still: ReactNode };

/** Shows a still image first, and the looping animation if the start takes longer. */
export const SplashAnimation = ({ height, still }: SplashAnimationProps) => {
  const container = useRef<HTMLDivElement>(null);
  const [isPlaying, setPlaying] = useState(false);
  useEffect(() => {
    let stop = () => {};
    const play = async () => {
      let isWanted = true;
      stop = () => {
        isWanted = false;
      };
      const [{ default: lottie }, { default: animationData }] = await Promise.all([
        import('lottie-web/build/player/lottie_light'),
        import('../../assets/splash.json'),
      ]);
      if (!isWanted || !container.current) return;
      const animation = lottie.loadAnimation({ container: container.current, animationData });
      stop = () => animation.destroy();
      setPlaying(true);
    };
    const timer = setTimeout(() => void play().catch(() => {}), playDelay);
    stop = () => clearTimeout(timer);
    return () => stop();
  }, []);
  return (
    <>
      <div ref={container} style={{ height, display: isPlaying ? undefined : 'none' }} />
      {!isPlaying && still}
    </>
  );
};
