import { useCallback, useContext, useLayoutEffect, useRef } from 'react';

import { InFrontContext } from '../../../utils/inFront';

let isWaiting = false;

/**
 * For buttons, return keys and the area behind a sheet. A busy phone hands over all waiting events before React renders.
 * Only the first of several presses counts. It runs the latest callback once all events are rendered, so that "Continue"
 * takes the digit that was typed just before. Late presses on a page that has been left are ignored.
 */
export const useSinglePress = <Args extends unknown[]>(callback?: (...args: Args) => unknown) => {
  const isInFront = useContext(InFrontContext);
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback(
    (...args: Args) => {
      if (isWaiting) return;
      isWaiting = true;
      // React renders in a microtask that the earlier events have queued.
      void Promise.resolve().then(() => {
        isWaiting = false;
        if (isInFront()) latest.current?.(...args);
      });
    },
    [isInFront],
  );
};
