import { useEffect, useEffectEvent, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { VideoCommands, type VideoUIState } from '../videoStatus';
import type { ControlledVideoState } from './useControlledVideoStatusV2';

type Options = { initialUIState: VideoUIState; onBeginPlaying?: () => void };

/** Starts a video once it has loaded. */
export const useBackgroundVideoStatus = (
  { ref, hasFullyLoaded }: ControlledVideoState,
  { initialUIState, onBeginPlaying }: Options,
) => {
  const [uiState, setUiState] = useState(initialUIState);
  const begin = useEffectEvent(() => {
    if (!ref.current) return;
    void logFailure(VideoCommands.play(ref.current));
    setUiState('Playing');
    onBeginPlaying?.();
  });
  useEffect(() => {
    if (hasFullyLoaded) begin();
  }, [hasFullyLoaded]);
  return { uiState };
};
