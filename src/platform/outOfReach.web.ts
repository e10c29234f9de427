import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** For a view that others cover: touches, the Tab key and screen readers pass over it. */
export const useOutOfReach = (isAway: boolean) => {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    // Here a view is its element.
    if (ref.current) (ref.current as unknown as HTMLElement).inert = isAway;
  }, [isAway]);
  return { ref };
};
