import { type RefObject, useEffect, useMemo, useState } from 'react';
import type { Observable } from 'rxjs';

import { generalLogger } from '../../../../core/reporting/loggers';
import type { FilmPlayer } from '../../../../platform/Film.types';
import { VideoCommands, type VideoUIState } from '../videoStatus';

type Options = {
  playbackInstance: RefObject<FilmPlayer | null>;
  onPlayable$: Observable<unknown>;
  autoPlay?: boolean;
};

/** Plays and pauses one video. `uiState` changes once the player has carried out the command. */
export const useSmartVideoControls = ({ playbackInstance, onPlayable$, autoPlay = true }: Options) => {
  const [uiState, setUiState] = useState<VideoUIState>('Loading');
  const commands = useMemo(() => {
    const command = (name: keyof typeof VideoCommands, next: VideoUIState) => async () => {
      if (!playbackInstance.current) return;
      await VideoCommands[name](playbackInstance.current);
      setUiState(next);
    };
    return {
      play: command('play', 'Playing'),
      pause: command('pause', 'Paused'),
      restart: command('replay', 'Playing'),
      /** Call this after starting the player in another way. */
      showPlaying: () => setUiState('Playing'),
    };
  }, [playbackInstance]);

  useEffect(() => {
    const showPaused = () => setUiState('Paused');
    const subscription = onPlayable$.subscribe({
      // Browsers can refuse to start a video before the first press. The controls then show the play button.
      next: () => (autoPlay ? void commands.play().catch(showPaused) : showPaused()),
      error: (error) => generalLogger.error('Error in all playable subscriber', error),
    });
    return () => subscription.unsubscribe();
  }, [onPlayable$, autoPlay, commands]);

  return { uiState, ...commands };
};
