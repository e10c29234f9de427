/*
 * Decides when a page with a background video reveals its content. The page starts with the video
 * mounted and the content hidden, so that the video can load. From there `useVideoOrImage` moves
 * on to the video, shortly after it reports that it plays, or to the still image when a timer runs
 * out. `CustomBackground` does the drawing and the fading.
 */
import { type ComponentProps, type ComponentType, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, useWindowDimensions } from 'react-native';

import { afterTransitions } from '../../../utils/afterTransitions';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';
import { BackgroundVideo } from '../../ports';
import { CustomBackground } from './CustomBackground';

type VideoBackgroundProps = PropsWithChildren<{
  source: ComponentProps<typeof BackgroundVideo>['source'];
  fallbackImageSource: ImageSourcePropType;
  backdropColor?: LegacyColor;
  /** Rendered between the video and the content. */
  Background?: ComponentType;
}>;

/** Shows the content once the video plays, or with the fallback image if the video doesn't start in time. */
export const VideoBackground = ({
  source,
  fallbackImageSource,
  backdropColor = 'StaticSplash.background',
  Background,
  children,
}: VideoBackgroundProps) => {
  const backgroundColor = useColorSetting_DEPRECATED(backdropColor);
  const window = useWindowDimensions();
  const { showContent, showImage, onBeginPlaying } = useVideoOrImage();
  return (
    <CustomBackground
      showContent={showContent}
      backgroundColor={backgroundColor}
      ContentBackground={Background && <Background />}
      Background={
        showImage ? (
          <Image source={fallbackImageSource} style={{ width: window.width, height: window.height }} />
        ) : (
          <BackgroundVideo source={source} onBeginPlaying={onBeginPlaying} />
        )
      }
    >
      {children}
    </CustomBackground>
  );
};

/**
 * Content is visible in the last two states. The video is mounted in the first two, since it has
 * to load before it can report a start.
 */
type Shown = 'nothing' | 'video' | 'image';

const useVideoOrImage = () => {
  const [shown, setShown] = useState<Shown>('nothing');
  // Cancels the step that `onBeginPlaying` is waiting for. A ref is enough, because nothing
  // rendered depends on it.
  const stop = useRef<() => void>(undefined);

  useEffect(() => {
    // The updater form reads the state at the moment the timer fires; this effect runs once, so
    // its closure would still see 'nothing'. A video that starts at 1200 ms is shown from about
    // 1700 ms, and at 2000 ms the timer leaves it alone.
    const timer = setTimeout(() => setShown((now) => (now === 'video' ? now : 'image')), 2000);
    return () => {
      clearTimeout(timer);
      stop.current?.();
    };
  }, []);

  // Waits 500 ms and then for `afterTransitions` before the content appears. `stop` is set to
  // clear the timer first, and is replaced by the second step's cancel function once that step
  // begins, so unmounting cancels whichever is pending.
  const onBeginPlaying = () => {
    const timer = setTimeout(() => {
      stop.current = afterTransitions(() => setShown('video'));
    }, 500);
    stop.current = () => clearTimeout(timer);
  };
  return { showContent: shown !== 'nothing', showImage: shown === 'image', onBeginPlaying };
};
