import { useMemo } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';

/**
 * Drops a call that comes too soon after the last accepted one. It forgets that one when the callback is a new
 * function, so it is no protection for what must not happen twice.
 */
export const useThrottle = <Args extends unknown[]>(callback: (...args: Args) => unknown, window = 500) =>
  useMemo(() => {
    let last = -Infinity;
    return (...args: Args) => {
      const now = Date.now();
      // A clock that was set back gives a negative distance.
      if (now >= last && now - last < window) {
        generalLogger.log('throttle ran recently, ignoring!');
        return;
      }
      last = now;
      setTimeout(() => callback(...args), 0);
    };
  }, [callback, window]);
