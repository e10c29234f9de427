import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { generalLogger } from '../../../../core/reporting/loggers';
import type { FilmPlayer, FilmStatus } from '../../../../platform/Film.types';
import { afterTransitions } from '../../../../utils/afterTransitions';

type Callbacks = {
  onPlay?: () => void;
  onPause?: () => void;
  onVideoComplete?: () => void;
  /** From 0 to 100. */
  onVideoProgress?: (percentWatched: number) => void;
};

type LoadOptions = { onSuccess?: () => void; onFailure?: () => void; autoStart?: boolean };

/** Loads a video on request. Ignores further requests until it is unloaded. */
export const useVideoLoader = ({ onPlay, onPause, onVideoComplete, onVideoProgress }: Callbacks = {}) => {
  const videoRef = useRef<FilmPlayer>(null);
  const hasStartedLoad = useRef(false);
  const [status, setStatus] = useState<FilmStatus | null>(null);
  const [percentWatched, setPercentWatched] = useState(0);

  const handleStatus = (next: FilmStatus) => {
    setStatus(next);
    if (!next.isLoaded || !next.positionMillis || !next.durationMillis) return;
    setPercentWatched(Math.round((next.positionMillis / next.durationMillis) * 100));
  };
  const load = async (player: FilmPlayer, uri: string, { onSuccess, onFailure, autoStart = true }: LoadOptions) => {
    generalLogger.info('Loading video', uri);
    hasStartedLoad.current = true;
    player.setOnStatus(handleStatus);
    try {
      await player.load(uri, { shouldPlay: autoStart });
    } catch {
      generalLogger.error('VELOR - error setting video');
      generalLogger.info(onFailure ? 'calling onFailure' : 'no on failure');
      onFailure?.();
      return;
    }
    generalLogger.info('VELOR - video loaded', uri);
    generalLogger.info(onSuccess ? 'calling onSuccess' : 'no on success');
    onSuccess?.();
  };

  const loaded = status?.isLoaded ? status : undefined;
  const isPlaying = loaded?.isPlaying ?? false;
  const isComplete = loaded !== undefined && loaded.positionMillis === loaded.durationMillis;
  const isWaitingToStart = loaded?.positionMillis === 0;
  const hasJustFinished = loaded?.didJustFinish ?? false;

  const reportPlaying = useEffectEvent(() => {
    generalLogger.info(isPlaying ? 'video now playing.' : 'video now paused');
    if (isPlaying) onPlay?.();
    else onPause?.();
  });
  useEffect(() => reportPlaying(), [isPlaying]);
  const reportFinished = useEffectEvent(() => {
    generalLogger.info('video now finished');
    onVideoComplete?.();
  });
  useEffect(() => {
    if (hasJustFinished) reportFinished();
  }, [hasJustFinished]);
  const reportProgress = useEffectEvent(() => onVideoProgress?.(percentWatched));
  useEffect(() => reportProgress(), [percentWatched]);

  return {
    videoRef,
    startVideoLoad: (uri: string, options: LoadOptions = {}) => {
      const player = videoRef.current;
      if (player && !hasStartedLoad.current) void load(player, uri, options);
      else generalLogger.info('No playback object found or we have already started a load.');
      return () => {
        if (!videoRef.current) return;
        generalLogger.info('Unmounting video');
        void videoRef.current.unload();
      };
    },
    resume: () => {
      generalLogger.info('VELOR VIDEO - calling resume');
      if (videoRef.current) afterTransitions(() => void videoRef.current?.play());
      else generalLogger.error('VELOR VIDEO - could not find playback object');
    },
    pause: () => {
      generalLogger.info('VELOR VIDEO - calling pause');
      afterTransitions(() => void videoRef.current?.pause());
    },
    restart: () => {
      generalLogger.info('VELOR VIDEO - calling restart');
      void videoRef.current?.setStatus({ positionMillis: 0, shouldPlay: true });
    },
    unload: () => {
      hasStartedLoad.current = false;
      void videoRef.current?.unload();
    },
    isLoaded: loaded !== undefined,
    isPlaying,
    isBuffering: loaded?.isBuffering ?? false,
    isComplete,
    isWaitingToStart,
    isPaused: loaded !== undefined && !isPlaying && !isWaitingToStart && !isComplete,
    percentWatched,
  };
};
