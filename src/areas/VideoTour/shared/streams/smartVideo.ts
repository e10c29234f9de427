import { createRef, useState } from 'react';
import { BehaviorSubject, distinctUntilChanged, filter, map, type Observable, take } from 'rxjs';

import { generalLogger } from '../../../../core/reporting/loggers';
import type { FilmPlayer, FilmStatus } from '../../../../platform/Film.types';

export type SmartVideoState = {
  isPlaying: boolean;
  remainingMillis: number;
  playableDurationMillis: number;
  durationMillis: number;
  positionMillis: number;
  shouldPlay: boolean;
  isLoading: boolean;
  /** From 0 to 1, in steps of a hundredth. */
  percentWatched: number;
  /** True from the end of the video until it plays again. */
  hasEnded: boolean;
  hasPlayableAmountLoaded: boolean;
};

export type SmartVideoUpdate = { _status: FilmStatus | null; state: SmartVideoState };

export const INITIAL_SMART_VIDEO_STATE: SmartVideoState = {
  isPlaying: false,
  remainingMillis: 0,
  playableDurationMillis: 0,
  durationMillis: 0,
  positionMillis: 0,
  shouldPlay: false,
  isLoading: false,
  percentWatched: 0,
  hasEnded: false,
  hasPlayableAmountLoaded: false,
};

const MIN_PLAYABLE_MILLIS = 500;
const MIN_PLAYABLE_PART = 0.1;

/** Whether enough is loaded to start playing. */
export const getPlayableAmountLoaded = (status: FilmStatus) => {
  if (!status.isLoaded) return false;
  const { playableDurationMillis: loaded, durationMillis: whole, isBuffering } = status;
  if (loaded === undefined || whole === undefined) return !isBuffering;
  return loaded >= Math.min(MIN_PLAYABLE_MILLIS, whole * MIN_PLAYABLE_PART);
};

const toHundredths = (part: number) => Math.round(part * 100) / 100;

/** Next state after a status update of the player. */
export const toSmartVideoState = (status: FilmStatus, previous: SmartVideoState): SmartVideoState => {
  if (!status.isLoaded) return status.error ? previous : { ...INITIAL_SMART_VIDEO_STATE, isLoading: true };
  const { isPlaying, shouldPlay, didJustFinish, positionMillis, durationMillis = 0 } = status;
  return {
    isPlaying,
    shouldPlay,
    positionMillis,
    durationMillis,
    playableDurationMillis: status.playableDurationMillis ?? 0,
    remainingMillis: durationMillis && durationMillis - positionMillis,
    isLoading: false,
    percentWatched: durationMillis && toHundredths(positionMillis / durationMillis),
    hasEnded: didJustFinish || (previous.hasEnded && !isPlaying),
    hasPlayableAmountLoaded: getPlayableAmountLoaded(status),
  };
};

/** Emits once, when the condition first holds, then completes. */
const onceTrue = (state$: Observable<SmartVideoUpdate>, has: (state: SmartVideoState) => boolean) =>
  state$.pipe(
    map(({ state }) => has(state)),
    filter(Boolean),
    take(1),
  );

const makeSmartVideo = () => {
  const state$ = new BehaviorSubject<SmartVideoUpdate>({ _status: null, state: INITIAL_SMART_VIDEO_STATE });
  return {
    ref: createRef<FilmPlayer>(),
    state$: state$.asObservable(),
    handlePlaybackStatusUpdate: (status: FilmStatus) => {
      if (!status.isLoaded && status.error) generalLogger.error('The video player failed: ', status.error);
      state$.next({ _status: status, state: toSmartVideoState(status, state$.value.state) });
    },
    isMinimumPlayable$: onceTrue(state$, ({ hasPlayableAmountLoaded }) => hasPlayableAmountLoaded),
    hasCompleted$: onceTrue(state$, ({ hasEnded }) => hasEnded),
    percentWatched$: state$.pipe(
      map(({ state }) => state.percentWatched),
      distinctUntilChanged(),
    ),
  };
};

/** State of one player as streams, so that an update only re-renders the components that subscribe. */
export const useSmartVideo = () => useState(makeSmartVideo)[0];
