import { useEffect, useState } from 'react';

/** Longer than a drawer's closing animation. */
const LEAVING_TIME = 500;

/** Keeps the last content until its drawer has closed, so that it isn't blank during the animation. */
export const useContentUntilClosed = <Content>(current: Content | null) => {
  const [lastContent, setLastContent] = useState(current);
  if (current !== null && current !== lastContent) setLastContent(current);
  const isThere = current !== null;
  useEffect(() => {
    if (isThere) return undefined;
    const timer = setTimeout(setLastContent, LEAVING_TIME, null);
    return () => clearTimeout(timer);
  }, [isThere]);
  return lastContent;
};
