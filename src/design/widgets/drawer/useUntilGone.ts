import { useEffect, useState } from 'react';

/** Longer than a drawer takes to slide away. */
const LEAVING_TIME = 500;

/** The last one until its drawer has gone, so that the drawer doesn't go blank on its way. */
export const useUntilGone = <Content>(current: Content | null) => {
  const [held, setHeld] = useState(current);
  if (current !== null && current !== held) setHeld(current);
  const isThere = current !== null;
  useEffect(() => {
    if (isThere) return undefined;
    const timer = setTimeout(setHeld, LEAVING_TIME, null);
    return () => clearTimeout(timer);
  }, [isThere]);
  return held;
};
