import { useEffect, useEffectEvent, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { usePageMemory } from '../../../../navigation/pageMemory';
import type { useSmartVideo } from '../streams/smartVideo';

/** In milliseconds; unknown until the film has begun. */
const begin = (): { leftAt?: number } => ({});

/** Whether the lock took a film off the screen that had begun. It then goes back to where it was. */
export const useFilmPlace = (
  videoUrl: string | undefined,
  { ref, state$, isMinimumPlayable$ }: ReturnType<typeof useSmartVideo>,
) => {
  const [{ leftAt }, remember] = usePageMemory(begin, { key: `film ${videoUrl}` });
  const [wasLeft] = useState(leftAt !== undefined);
  const goBack = useEffectEvent(() => {
    if (leftAt) void logFailure(ref.current?.setStatus({ positionMillis: leftAt }));
  });
  const leave = useEffectEvent((place: number) => remember({ leftAt: place }));
  useEffect(() => {
    let place: number | undefined;
    const playable = isMinimumPlayable$.subscribe(() => goBack());
    const reports = state$.subscribe(({ state: { positionMillis, hasEnded } }) => {
      if (positionMillis > 0) place = hasEnded ? 0 : positionMillis;
    });
    return () => {
      playable.unsubscribe();
      reports.unsubscribe();
      if (place !== undefined) leave(place);
    };
  }, [isMinimumPlayable$, state$]);
  return wasLeft;
};
