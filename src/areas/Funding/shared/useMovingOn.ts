import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';
import { useWatchMove } from './SlowMoves';

/** Loading state for a button that opens the next page. Errors are shown by the navigation itself. */
export const useMovingOn = () => {
  const [isMoving, setIsMoving] = useState(false);
  const watchMove = useWatchMove();
  const moveOn = async (navigate: () => Promise<unknown>) => {
    setIsMoving(true);
    const move = logFailure(navigate(), 'The next page of a funding flow could not be found');
    await watchMove(move, { isShownElsewhere: true });
    setIsMoving(false);
  };
  return { isMoving, moveOn: (navigate: () => Promise<unknown>) => void moveOn(navigate) };
};
