import { useEffect, useMemo } from 'react';

import type { FilmPlayer } from '../../../../platform/Film.types';
import { onNextPress } from '../../../../platform/nextPress';

/**
 * Browsers block sound until the first press on the page. Until then a video plays muted, and that press unmutes it.
 * `isForSound` is true during that press.
 */
export const useSoundWithNextPress = () => {
  const sound = useMemo(() => {
    let removeListener: (() => void) | undefined;
    let isForSound = false;
    const stop = () => {
      removeListener?.();
      removeListener = undefined;
    };
    const playMuted = async (player: FilmPlayer) => {
      await player.setMuted(true);
      stop();
      removeListener = onNextPress(() => {
        removeListener = undefined;
        isForSound = true;
        setTimeout(() => (isForSound = false));
        void player.setMuted(false);
      });
      await player.play();
    };
    return {
      stop,
      isForSound: () => isForSound,
      play: async (player: FilmPlayer) => {
        try {
          await player.play();
        } catch (error) {
          if ((error as Error).name !== 'NotAllowedError') throw error;
          await playMuted(player);
        }
      },
    };
  }, []);
  useEffect(() => sound.stop, [sound]);
  return sound;
};
