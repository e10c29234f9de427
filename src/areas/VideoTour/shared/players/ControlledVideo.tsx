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
import { FilmFoot } from './FilmFoot';
import { SeekBar } from './SeekBar';
import { useFilmPlace } from './useFilmPlace';
import { VideoV2 } from './VideoV2';

export type ControlledVideoProps = {
  videoUrl?: string;
  autoPlay?: boolean;
  loop?: boolean;
  mute?: boolean;
  hideSeekSlider?: boolean;
  hideTimer?: boolean;
  /** Until the film has ended. */
  hidePlayButton?: boolean;
  clickAnywhereToPlayPause?: boolean;
  /** Shown in place of the controls until the film is first started. */
  initialPlayButton?: ComponentType<{ onPress: () => void }>;
  shouldPauseWhenNotFocused?: boolean;
  /** Whenever it begins to play. */
  onPlay?: () => void;
  /** Under the controls, and there before the film is. */
  children?: ReactNode;
};

/** A film with its own controls. It pauses when another page covers it, and waits there, also after an unlock. */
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
  const wasLeft = useFilmPlace(videoUrl, video);
  const { uiState, play, pause, showPlaying } = useSmartVideoControls({
    playbackInstance: ref,
    onPlayable$: isMinimumPlayable$,
    autoPlay: autoPlay && !wasLeft,
  });
  const [hasStarted, setHasStarted] = useState(wasLeft);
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
  const fallSilent = useEffectEvent(() => {
    generalLogger.info('Screen with video no longer focused, calling pause.');
    void logFailure(pause());
  });
  useEffect(() => {
    if (shouldPauseWhenNotFocused && isFocused) generalLogger.info('Screen with video is now focused.');
  }, [shouldPauseWhenNotFocused, isFocused]);
  // Also when it begins only after another page has covered it.
  useEffect(() => {
    if (isCovered && isPlaying) fallSilent();
  }, [isCovered, isPlaying]);

  const tellOfPlay = useEffectEvent(() => onPlay?.());
  useEffect(() => {
    if (isPlaying) tellOfPlay();
  }, [isPlaying]);

  const start = () => {
    setHasStarted(true);
    void logFailure(play());
  };
  const playOn = () => {
    void trackEvent('clicked-play-video', { videoUrl });
    start();
  };
  const halt = () => void logFailure(pause());
  const toggle = () => {
    if (uiState === 'Paused') playOn();
    else if (uiState !== 'Loading') halt();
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
      <FilmFoot>
        {uiState !== 'Loading' &&
          (InitialPlayButton && isWaiting ? (
            <InitialPlayButton onPress={start} />
          ) : (
            <Row style={styles.controls}>
              <View style={hidePlayButton && !hasEnded && styles.hidden}>
                {uiState === 'Paused' ? <PlayButton onPress={playOn} /> : <PauseButton onPress={halt} />}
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
      </FilmFoot>
    </VideoV2>
  );
};

const styles = StyleSheet.create({ controls: { alignItems: 'center' }, hidden: { opacity: 0 } });
