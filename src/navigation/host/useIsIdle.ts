import { useEffect, useState } from 'react';

import { whenSettled } from '../../utils/whenIdle';

/** Becomes true once the page is in front and has nothing more urgent to render. */
export const useIsIdle = (isInFront: boolean) => {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => (isInFront ? whenSettled(() => setIsIdle(true)) : undefined), [isInFront]);
  return isIdle;
};
