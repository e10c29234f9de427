import { useMemo } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';

/**
 * Ignores calls within the time window after an accepted one. A new callback resets the window, so don't rely on it for
 * actions that must not run twice.
 */
export const useThrottle = <Args extends unknown[]>(callback: (...args: Args) => unknown, window = 500) =>
  useMemo(() => {
    let last = -Infinity;
    return (...args: Args) => {
      const now = Date.now();
      // The difference is negative if the clock was set back.
      if (now >= last && now - last < window) {
        generalLogger.log('throttle ran recently, ignoring!');
        return;
      }
      last = now;
      setTimeout(() => callback(...args), 0);
    };
  }, [callback, window]);
