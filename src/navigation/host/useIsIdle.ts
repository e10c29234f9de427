import { useEffect, useState } from 'react';

import { whenIdle } from '../../platform/whenIdle';

/** Turns true when there is nothing more urgent to draw. */
export const useIsIdle = (isWaiting: boolean) => {
  const [isIdle, setIsIdle] = useState(!isWaiting);
  useEffect(() => (isWaiting ? whenIdle(() => setIsIdle(true)) : undefined), [isWaiting]);
  return isIdle;
};
