import { type RefObject, useRef, useState } from 'react';
import type { Observable } from 'rxjs';

import { generalLogger } from '../../../../core/reporting/loggers';
import type { FilmPlayer } from '../../../../platform/Film.types';
import { INITIAL_SMART_VIDEO_STATE, type SmartVideoUpdate } from './smartVideo';
import { useStream } from './useStream';

export const SeekStates = { NotSeeking: 'NotSeeking', Seeking: 'Seeking', Seeked: 'Seeked' } as const;
type SeekState = keyof typeof SeekStates;

export const SKIP_MILLIS = 10_000;

const unknown: SmartVideoUpdate = { _status: null, state: { ...INITIAL_SMART_VIDEO_STATE, shouldPlay: true } };

/** Seeks in a video, then plays it from there and calls `onSeeked`. Re-renders on each status update. */
export const useSmartVideoSeeking = (
  playbackInstance: RefObject<FilmPlayer | null>,
  state$: Observable<SmartVideoUpdate>,
  onSeeked?: () => void,
) => {
  const {
    state: { positionMillis: playbackPosition, durationMillis: playbackDuration },
  } = useStream(state$, unknown, 'duration');
  const seekState = useRef<SeekState>('NotSeeking');
  /** Position of the thumb during a drag, until the video has reached it. */
  const [chosen, setChosen] = useState<number>();

  const seekTo = async (millis: number) => {
    const player = playbackInstance.current;
    if (!player) return;
    seekState.current = 'Seeked';
    try {
      const positionMillis = Math.min(Math.max(millis, 0), playbackDuration);
      await player.setStatus({ positionMillis, shouldPlay: true });
      seekState.current = 'NotSeeking';
      onSeeked?.();
    } catch (error) {
      generalLogger.error('Seek error: ', error);
    }
    setChosen(undefined);
  };
  const onSeekSliderValueChange = async (fraction: number) => {
    const player = playbackInstance.current;
    if (!player) return;
    setChosen(fraction);
    if (seekState.current === 'Seeking') return;
    seekState.current = 'Seeking';
    try {
      await player.setStatus({ shouldPlay: false });
    } catch (error) {
      generalLogger.error('Error pausing video: ', error);
    }
  };
  const onSeekSliderSlidingComplete = (fraction: number) => seekTo(fraction * playbackDuration);

  return {
    playbackPosition,
    playbackDuration,
    remainingMillis: playbackDuration - playbackPosition,
    getSeekSliderPosition: () => chosen ?? (playbackPosition / playbackDuration || 0),
    onSeekSliderValueChange,
    onSeekSliderSlidingComplete,
    forward: () => seekTo(playbackPosition + SKIP_MILLIS),
    backward: () => seekTo(playbackPosition - SKIP_MILLIS),
  };
};
