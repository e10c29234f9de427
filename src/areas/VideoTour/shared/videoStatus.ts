import { useMemo } from 'react';

import type { FilmPlayer } from '../../../platform/Film.types';

const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Each in Name]: Each };

/** States of a player. */
export const VideoStatuses = named('Unset', 'Loading', 'Playing', 'Ready', 'Paused', 'Buffering', 'Error', 'Ended');
export type VideoStatus = keyof typeof VideoStatuses;

/** States shown by the controls and the cover of a player. */
export const VideoUIStates = named('Buffering', 'Playing', 'Loading', 'Error', 'Paused');
export type VideoUIState = keyof typeof VideoUIStates;

export const ControlOptions = { Play: 'PlayIcon', Pause: 'PauseIcon', Restart: 'RestartIcon' } as const;
type ControlOption = (typeof ControlOptions)[keyof typeof ControlOptions];

const makeStatusCheck = (wanted: VideoStatus) => (status?: VideoStatus) => status === wanted;

export const VideoStatusHelpers = {
  isReady: makeStatusCheck('Ready'),
  isLoading: makeStatusCheck('Loading'),
  isBuffering: makeStatusCheck('Buffering'),
  isPlaying: makeStatusCheck('Playing'),
  isPaused: makeStatusCheck('Paused'),
  isEnded: makeStatusCheck('Ended'),
  isPausable: makeStatusCheck('Playing'),
};

export const VideoCommands = {
  play: (player: FilmPlayer) => player.play(),
  pause: (player: FilmPlayer) => player.pause(),
  replay: (player: FilmPlayer) => player.replay(),
  stop: (player: FilmPlayer) => player.stop(),
  mute: (player: FilmPlayer) => player.setMuted(true),
};

const { Play, Pause, Restart } = ControlOptions;

const offered: Record<VideoUIState, ControlOption[]> = {
  Buffering: [Restart],
  Playing: [Pause, Restart],
  Loading: [],
  Paused: [Play, Restart],
  Error: [],
};

/** Controls that are available in a state. */
export const useUIStateControls = (uiState: VideoUIState) => useMemo(() => offered[uiState], [uiState]);
