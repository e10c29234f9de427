import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';
import { useWatchMove } from './SlowMoves';

/** For a button that leads on: it shows that it loads until the next page is found. A failure has been told by then. */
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
