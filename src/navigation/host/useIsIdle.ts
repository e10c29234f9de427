import { useEffect, useState } from 'react';

import { whenSettled } from '../../platform/whenIdle';

/** Becomes true once there is nothing more urgent to render. */
export const useIsIdle = (isWaiting: boolean) => {
  const [isIdle, setIsIdle] = useState(!isWaiting);
  useEffect(() => (isWaiting ? whenSettled(() => setIsIdle(true)) : undefined), [isWaiting]);
  return isIdle;
};
