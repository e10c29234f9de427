import { createRef, type RefObject, useEffect, useRef, useState } from 'react';

import { videoV2Logger } from '../../../../core/reporting/loggers';
import type { FilmPlayer, FilmStatus } from '../../../../platform/Film.types';
import { VideoStatusHelpers, type VideoStatus } from '../videoStatus';

export type ControlledVideoState = {
  playbackStatus: VideoStatus;
  ref: RefObject<FilmPlayer | null>;
  hasFullyLoaded: boolean;
};

export type Known = {
  videoStatus: VideoStatus;
  /** The first part has been loaded. */
  hasLoadedSource: boolean;
  /** The video can play without buffering. */
  hasFullyLoaded: boolean;
  startedBufferingAt?: number;
};

type IgnoredUpdates = { buffering?: boolean; paused?: boolean; ended?: boolean };

export const UNKNOWN: Known = { videoStatus: 'Unset', hasLoadedSource: false, hasFullyLoaded: false };

/** Milliseconds of buffering to ignore, because players often buffer for a moment. */
const BUFFERING_TOLERANCE = 250;

/** Next state after a status update of the player. */
export const followStatus = (
  known: Known,
  status: FilmStatus,
  { buffering, paused, ended }: IgnoredUpdates = {},
  now = Date.now(),
): Known => {
  if (!status.isLoaded) return { ...known, videoStatus: status.error ? 'Error' : 'Loading' };
  if (status.didJustFinish) return ended ? known : { ...known, videoStatus: 'Ended' };
  if (!known.hasLoadedSource) return { ...known, hasLoadedSource: true };
  if (!known.hasFullyLoaded) {
    return status.isBuffering ? known : { ...known, hasFullyLoaded: true, videoStatus: 'Ready' };
  }
  if (status.isPlaying) return { ...known, videoStatus: 'Playing' };
  const { startedBufferingAt, videoStatus } = known;
  if (status.isBuffering) {
    if (buffering) return known;
    if (startedBufferingAt === undefined) return { ...known, startedBufferingAt: now };
    return now - startedBufferingAt > BUFFERING_TOLERANCE ? { ...known, videoStatus: 'Buffering' } : known;
  }
  if (!VideoStatusHelpers.isPausable(videoStatus)) {
    return VideoStatusHelpers.isPaused(videoStatus) ? known : { ...known, videoStatus: 'Ready' };
  }
  if (paused) return known;
  if (startedBufferingAt === undefined || buffering) return { ...known, videoStatus: 'Paused' };
  return { ...known, videoStatus: 'Ready', startedBufferingAt: undefined };
};

const isSameState = (one: Known, other: Known) =>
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
  const known = useRef(UNKNOWN);
  const [shown, setShown] = useState(UNKNOWN);
  useEffect(
    () => () => {
      const player = ref.current;
      player?.setOnStatus(null);
      player?.unload().catch(() => {});
    },
    [ref],
  );

  const handlePlaybackStatusUpdate = (status: FilmStatus) => {
    const before = known.current;
    const next = followStatus(before, status, ignoredUpdates);
    known.current = next;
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
