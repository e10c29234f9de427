import { useEffect, useEffectEvent, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { usePageMemory } from '../../../../navigation/pageMemory';
import type { useSmartVideo } from '../streams/smartVideo';

/** In milliseconds. Undefined until the video has started. */
const begin = (): { leftAt?: number } => ({});

/** Restores the position of a video that the lock has unmounted. Returns whether it had started before. */
export const useVideoPosition = (
  videoUrl: string | undefined,
  { ref, state$, isMinimumPlayable$ }: ReturnType<typeof useSmartVideo>,
) => {
  const [{ leftAt }, remember] = usePageMemory(begin, { key: `film ${videoUrl}` });
  const [wasBlurred] = useState(leftAt !== undefined);
  const restore = useEffectEvent(() => {
    if (leftAt) void logFailure(ref.current?.setStatus({ positionMillis: leftAt }));
  });
  const leave = useEffectEvent((position: number) => remember({ leftAt: position }));
  useEffect(() => {
    let position: number | undefined;
    const playable = isMinimumPlayable$.subscribe(() => restore());
    const reports = state$.subscribe(({ state: { positionMillis, hasEnded } }) => {
      if (positionMillis > 0) position = hasEnded ? 0 : positionMillis;
    });
    return () => {
      playable.unsubscribe();
      reports.unsubscribe();
      if (position !== undefined) leave(position);
    };
  }, [isMinimumPlayable$, state$]);
  return wasBlurred;
};
