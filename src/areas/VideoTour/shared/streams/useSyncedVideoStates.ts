import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import type { FilmPlayer } from '../../../../platform/Film.types';
import { VideoCommands, VideoStatusHelpers, type VideoUIState } from '../videoStatus';
import type { ControlledVideoState } from './useControlledVideoStatusV2';

const { isReady, isPaused, isPlaying, isEnded, isBuffering } = VideoStatusHelpers;

type Options = {
  videoStates: ControlledVideoState[];
  initialUIStatus: VideoUIState;
  videoRefs: RefObject<FilmPlayer | null>[];
  onAllVideosComplete?: () => void;
};

/** Controls several videos together. If one is buffering, all wait. */
export const useSyncedVideoStates = ({ videoStates, initialUIStatus, videoRefs, onAllVideosComplete }: Options) => {
  const [state, setState] = useState({ uiState: initialUIStatus, showControls: false });
  const statuses = videoStates.map(({ playbackStatus }) => playbackStatus);

  const runOnAll = (command: keyof typeof VideoCommands) => () => {
    for (const { current: player } of videoRefs) if (player) void logFailure(VideoCommands[command](player));
  };
  const changeTo = (uiState: VideoUIState, command: keyof typeof VideoCommands) => {
    setState({ uiState, showControls: false });
    runOnAll(command)();
  };

  const { uiState, showControls } = state;
  const mayBegin = statuses.every(isReady) && uiState !== 'Playing' && uiState !== 'Paused';
  const mustWait = statuses.some(isBuffering) && uiState === 'Playing';
  const [due, setDue] = useState<{ command: keyof typeof VideoCommands }>();
  if (mayBegin || mustWait) {
    setState(mayBegin ? { uiState: 'Playing', showControls: false } : { uiState: 'Buffering', showControls });
    setDue({ command: mayBegin ? 'play' : 'pause' });
  }
  const runDue = useEffectEvent(() => {
    if (due) runOnAll(due.command)();
  });
  useEffect(() => runDue(), [due]);

  const complete = useEffectEvent(() => onAllVideosComplete?.());
  const areComplete = statuses.every(isEnded);
  useEffect(() => {
    if (areComplete) complete();
  }, [areComplete, state]);

  return {
    state,
    replayBoth: runOnAll('replay'),
    stopAll: runOnAll('stop'),
    muteAll: runOnAll('mute'),
    onPlayPress: () => {
      if (statuses.some(isEnded)) runOnAll('replay')();
      else if (statuses.every((status) => isPaused(status) || isReady(status))) changeTo('Playing', 'play');
      else if (statuses.some(isPlaying)) changeTo('Paused', 'pause');
    },
    onReplayPress: () => changeTo('Playing', 'replay'),
    toggleControls: () => setState((now) => ({ ...now, showControls: !now.showControls })),
  };
};
