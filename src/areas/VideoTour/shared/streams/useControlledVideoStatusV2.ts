import { createRef, type RefObject, useEffect, useRef, useState } from 'react';

import { videoV2Logger } from '../../../../core/reporting/loggers';
import type { FilmPlayer, FilmStatus } from '../../../../platform/Film.types';
import { VideoStatusHelpers, type VideoStatus } from '../videoStatus';

export type ControlledVideoState = {
  playbackStatus: VideoStatus;
  ref: RefObject<FilmPlayer | null>;
  hasFullyLoaded: boolean;
};

export type PlayerState = {
  videoStatus: VideoStatus;
  /** The first part has been loaded. */
  hasLoadedSource: boolean;
  /** The video can play without buffering. */
  hasFullyLoaded: boolean;
  startedBufferingAt?: number;
};

type IgnoredUpdates = { buffering?: boolean; paused?: boolean; ended?: boolean };

export const INITIAL_STATE: PlayerState = { videoStatus: 'Unset', hasLoadedSource: false, hasFullyLoaded: false };

/** Milliseconds of buffering to ignore, because players often buffer for a moment. */
const BUFFERING_TOLERANCE = 250;

/** Next state after a status update of the player. */
export const getNextState = (
  state: PlayerState,
  status: FilmStatus,
  { buffering, paused, ended }: IgnoredUpdates = {},
  now = Date.now(),
): PlayerState => {
  if (!status.isLoaded) return { ...state, videoStatus: status.error ? 'Error' : 'Loading' };
  if (status.didJustFinish) return ended ? state : { ...state, videoStatus: 'Ended' };
  if (!state.hasLoadedSource) return { ...state, hasLoadedSource: true };
  if (!state.hasFullyLoaded) {
    return status.isBuffering ? state : { ...state, hasFullyLoaded: true, videoStatus: 'Ready' };
  }
  if (status.isPlaying) return { ...state, videoStatus: 'Playing' };
  const { startedBufferingAt, videoStatus } = state;
  if (status.isBuffering) {
    if (buffering) return state;
    if (startedBufferingAt === undefined) return { ...state, startedBufferingAt: now };
    return now - startedBufferingAt > BUFFERING_TOLERANCE ? { ...state, videoStatus: 'Buffering' } : state;
  }
  if (!VideoStatusHelpers.isPausable(videoStatus)) {
    return VideoStatusHelpers.isPaused(videoStatus) ? state : { ...state, videoStatus: 'Ready' };
  }
  if (paused) return state;
  if (startedBufferingAt === undefined || buffering) return { ...state, videoStatus: 'Paused' };
  return { ...state, videoStatus: 'Ready', startedBufferingAt: undefined };
};

const isSameState = (one: PlayerState, other: PlayerState) =>
  one.videoStatus === other.videoStatus &&
  one.hasLoadedSource === other.hasLoadedSource &&
  one.hasFullyLoaded === other.hasFullyLoaded;

type Options = {
  name: string;
  /** From 0 to 1, in steps of a hundredth. */
  onPercentProgressUpdate?: (part: number) => void;
  ignoredUpdates?: IgnoredUpdates;
};

/** State of one player, for a component that controls it. */
export const useControlledVideoStatusV2 = ({ name, onPercentProgressUpdate, ignoredUpdates }: Options) => {
  const [ref] = useState(() => createRef<FilmPlayer>());
  const state = useRef(INITIAL_STATE);
  const [shown, setShown] = useState(INITIAL_STATE);
  useEffect(
    () => () => {
      const player = ref.current;
      player?.setOnStatus(null);
      player?.unload().catch(() => {});
    },
    [ref],
  );

  const handlePlaybackStatusUpdate = (status: FilmStatus) => {
    const before = state.current;
    const next = getNextState(before, status, ignoredUpdates);
    state.current = next;
    const { positionMillis, durationMillis } = status.isLoaded ? status : {};
    if (before.hasFullyLoaded && positionMillis && durationMillis && !(status.isLoaded && status.didJustFinish)) {
      onPercentProgressUpdate?.(Math.round((positionMillis / durationMillis) * 100) / 100);
    }
    if (isSameState(before, next)) return;
    videoV2Logger.info('VideoV2', `Playback state of ${name} is causing update: `, status);
    videoV2Logger.info('VideoV2', 'Updating internal state from ', before, ' to ', next);
    setShown(next);
  };
  const video: ControlledVideoState = { ref, playbackStatus: shown.videoStatus, hasFullyLoaded: shown.hasFullyLoaded };
  return { video, handlePlaybackStatusUpdate };
};
