import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';

/** For a button that leads on: it shows that it loads until the next page is found. A failure has been told by then. */
export const useMovingOn = () => {
  const [isMoving, setIsMoving] = useState(false);
  const moveOn = async (navigate: () => Promise<unknown>) => {
    setIsMoving(true);
    await logFailure(navigate(), 'The next page of a funding flow could not be found');
    setIsMoving(false);
  };
  return { isMoving, moveOn: (navigate: () => Promise<unknown>) => void moveOn(navigate) };
};
