import { useCallback, useMemo, useRef, useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import type { FilmHandle } from '../../../platform/Film';

/** What the controls and the cover of a video show. */
export type VideoUIState = 'Loading' | 'Playing' | 'Paused';

export const JUMP = 10_000;

/** Plays, pauses and jumps within one video, which starts by itself once it can. `video` is for `BareVideo`. */
export const useVideoControls = () => {
  const film = useRef<FilmHandle>(null);
  const [uiState, setUiState] = useState<VideoUIState>('Loading');
  const [{ positionMillis, durationMillis }, setTime] = useState({ positionMillis: 0, durationMillis: 0 });

  const onPlayable = useCallback(() => setUiState((state) => (state === 'Loading' ? 'Playing' : state)), []);
  const onProgress = useCallback((part: number, duration: number) => {
    const millis = duration * 1000;
    setTime({ positionMillis: part * millis, durationMillis: millis });
  }, []);
  const onError = useCallback((message = '') => generalLogger.error('The video player failed: ', message), []);

  // There is nothing to play before the video has loaded.
  const change = (next: VideoUIState) => setUiState((state) => (state === 'Loading' ? state : next));
  const jump = (millis: number) => {
    const target = Math.max(positionMillis + millis, 0);
    film.current?.seekTo(target / 1000);
    setTime({ positionMillis: target, durationMillis });
    change('Playing');
  };
  return {
    uiState,
    positionMillis,
    remainingMillis: durationMillis - positionMillis,
    play: () => change('Playing'),
    pause: () => change('Paused'),
    forward: () => jump(JUMP),
    backward: () => jump(-JUMP),
    video: useMemo(
      () => ({ ref: film, uiState, onPlayable, onProgress, onError }),
      [uiState, onPlayable, onProgress, onError],
    ),
  };
};
