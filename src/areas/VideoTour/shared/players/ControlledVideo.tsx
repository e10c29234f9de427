import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { distinctUntilChanged, map } from 'rxjs';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { generalLogger } from '../../../../core/reporting/loggers';
import { logFailure } from '../../../../core/store/logFailure';
import { Row } from '../../../../design/foundations/layout/Layout';
import { useNavigationFocus } from '../../../../navigation/hooks';
import { useSmartVideo } from '../streams/smartVideo';
import { useSmartVideoControls } from '../streams/useSmartVideoControls';
import { useStream } from '../streams/useStream';
import { PauseButton, PlayButton } from './controls';
import { SeekBar } from './SeekBar';
import { useVideoPosition } from './useVideoPosition';
import { VideoFooter } from './VideoFooter';
import { VideoV2 } from './VideoV2';

export type ControlledVideoProps = {
  videoUrl?: string;
  autoPlay?: boolean;
  loop?: boolean;
  mute?: boolean;
  hideSeekSlider?: boolean;
  hideTimer?: boolean;
  /** Hides the play button until the video has ended. */
  hidePlayButton?: boolean;
  clickAnywhereToPlayPause?: boolean;
  /** Replaces the controls until the video is first started. */
  initialPlayButton?: ComponentType<{ onPress: () => void }>;
  shouldPauseWhenNotFocused?: boolean;
  /** Called each time the video starts to play. */
  onPlay?: () => void;
  /** Content below the controls. Visible while the video loads. */
  children?: ReactNode;
};

/** Video with controls. Pauses when another page covers it or the app locks, and keeps its position. */
export const ControlledVideo = ({
  videoUrl,
  autoPlay = true,
  loop = false,
  mute = false,
  hideSeekSlider = false,
  hideTimer = false,
  hidePlayButton = false,
  clickAnywhereToPlayPause = false,
  initialPlayButton: InitialPlayButton,
  shouldPauseWhenNotFocused = true,
  onPlay,
  children,
}: ControlledVideoProps) => {
  const trackEvent = useTrackEvent();
  const video = useSmartVideo();
  const { ref, state$, isMinimumPlayable$, handlePlaybackStatusUpdate } = video;
  const wasBlurred = useVideoPosition(videoUrl, video);
  const { uiState, play, pause, showPlaying } = useSmartVideoControls({
    playbackInstance: ref,
    onPlayable$: isMinimumPlayable$,
    autoPlay: autoPlay && !wasBlurred,
  });
  const [hasStarted, setHasStarted] = useState(wasBlurred);
  const source = useMemo(() => ({ uri: videoUrl }), [videoUrl]);
  const hasEnded$ = useMemo(
    () =>
      state$.pipe(
        map(({ state }) => state.hasEnded),
        distinctUntilChanged(),
      ),
    [state$],
  );
  const hasEnded = useStream(hasEnded$, false, 'end');

  const isFocused = useNavigationFocus();
  const isCovered = shouldPauseWhenNotFocused && !isFocused;
  const isPlaying = uiState === 'Playing';
  const pauseCovered = useEffectEvent(() => {
    generalLogger.info('Screen with video no longer focused, calling pause.');
    void logFailure(pause());
  });
  useEffect(() => {
    if (shouldPauseWhenNotFocused && isFocused) generalLogger.info('Screen with video is now focused.');
  }, [shouldPauseWhenNotFocused, isFocused]);
  // Pauses a video even if it starts only after another page has covered it.
  useEffect(() => {
    if (isCovered && isPlaying) pauseCovered();
  }, [isCovered, isPlaying]);

  const reportPlay = useEffectEvent(() => onPlay?.());
  useEffect(() => {
    if (isPlaying) reportPlay();
  }, [isPlaying]);

  const start = () => {
    setHasStarted(true);
    void logFailure(play());
  };
  const pressPlay = () => {
    void trackEvent('clicked-play-video', { videoUrl });
    start();
  };
  const pressPause = () => void logFailure(pause());
  const toggle = () => {
    if (uiState === 'Paused') pressPlay();
    else if (uiState !== 'Loading') pressPause();
  };

  const isWaiting = !autoPlay && !hasStarted;
  return (
    <VideoV2
      videoRef={ref}
      source={source}
      uiState={uiState}
      isLooping={loop}
      isMuted={mute}
      onPlaybackStatusUpdate={handlePlaybackStatusUpdate}
      onVideoPress={clickAnywhereToPlayPause ? toggle : undefined}
    >
      <VideoFooter>
        {uiState !== 'Loading' &&
          (InitialPlayButton && isWaiting ? (
            <InitialPlayButton onPress={start} />
          ) : (
            <Row style={styles.controls}>
              <View style={hidePlayButton && !hasEnded && styles.hidden}>
                {uiState === 'Paused' ? <PlayButton onPress={pressPlay} /> : <PauseButton onPress={pressPause} />}
              </View>
              <SeekBar
                playbackInstance={ref}
                state$={state$}
                onSeeked={showPlaying}
                hideSeekSlider={hideSeekSlider}
                hideTimer={hideTimer}
              />
            </Row>
          ))}
        {children}
      </VideoFooter>
    </VideoV2>
  );
};

const styles = StyleSheet.create({ controls: { alignItems: 'center' }, hidden: { opacity: 0 } });
