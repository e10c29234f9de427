import { useEffect, useState } from 'react';

import { whenSettled } from '../../platform/whenIdle';

/** Turns true when there is nothing more urgent to draw. */
export const useIsIdle = (isWaiting: boolean) => {
  const [isIdle, setIsIdle] = useState(!isWaiting);
  useEffect(() => (isWaiting ? whenSettled(() => setIsIdle(true)) : undefined), [isWaiting]);
  return isIdle;
};
