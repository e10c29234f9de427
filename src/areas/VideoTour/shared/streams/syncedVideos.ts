import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { forkJoin, type Observable } from 'rxjs';

import { generalLogger } from '../../../../core/reporting/loggers';
import type { FilmPlayer } from '../../../../platform/Film.types';
import type { VideoUIState } from '../videoStatus';

type Streams<Member extends string> = Record<Member, Observable<unknown>>;

/** Creates one stream for each event. It emits once the streams of all shown members have completed. */
export const getCombinedObservables = <Member extends string, Event extends string>({
  show,
  events,
}: {
  show: Record<Member, boolean>;
  events: Record<Event, Streams<Member>>;
}) => {
  const shown = (Object.keys(show) as Member[]).filter((member) => show[member]);
  const combine = (streams: Streams<Member>) => {
    const [first, ...others] = shown.map((member) => streams[member]);
    return first && !others.length ? first : forkJoin(shown.map((member) => streams[member]));
  };
  const entries = Object.entries<Streams<Member>>(events).map(([event, streams]) => [event, combine(streams)]);
  return { observables$: Object.fromEntries(entries) as Record<Event, Observable<unknown>> };
};

type Options = {
  allArePlayable$: Observable<unknown>;
  allAreComplete$: Observable<unknown>;
  onAllComplete: () => void;
  refs: RefObject<FilmPlayer | null>[];
  /** Pauses all videos while true. */
  isPaused?: boolean;
  /** Starts one video. Defaults to `player.play()`. */
  play?: (player: FilmPlayer) => Promise<unknown>;
};

const startPlaying = (player: FilmPlayer) => player.play();

/** Starts all videos together once each is playable, and calls `onAllComplete` when the last one has ended. */
export const useSyncedObservables = ({
  allArePlayable$,
  allAreComplete$,
  onAllComplete,
  refs,
  isPaused = false,
  play = startPlaying,
}: Options) => {
  const [uiState, setUiState] = useState<VideoUIState>('Loading');
  useEffect(() => {
    const subscription = allArePlayable$.subscribe({
      next: () => setUiState('Playing'),
      error: (error) => generalLogger.error('Error in all playable subscriber', error),
    });
    return () => subscription.unsubscribe();
  }, [allArePlayable$]);

  const playOrPause = useEffectEvent(() => {
    for (const { current: player } of refs) {
      if (!player) continue;
      (isPaused ? player.pause() : play(player)).catch((error: unknown) =>
        generalLogger.warn('A video could not be started or paused', error),
      );
    }
  });
  const isPlayable = uiState === 'Playing';
  useEffect(() => {
    if (isPlayable) playOrPause();
  }, [isPlayable, isPaused]);

  const complete = useEffectEvent(onAllComplete);
  useEffect(() => {
    const subscription = allAreComplete$.subscribe({
      complete: () => complete(),
      error: (error) => generalLogger.error('Error in all completed subscriber', error),
    });
    return () => subscription.unsubscribe();
  }, [allAreComplete$]);
  return { uiState };
};
