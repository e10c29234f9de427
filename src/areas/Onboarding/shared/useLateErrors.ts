import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * For forms that tell what is wrong only once somebody has tried to go on. The messages stand at the foot of the page:
 * they are scrolled to, or a small screen would only show a button that went grey.
 */
export const useLateErrors = (errors: string[]) => {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (isShown) scrollRef.current?.scrollToEnd();
  }, [isShown]);
  return { isShown, show: () => setIsShown(true), page: { errors: isShown ? errors : [], scrollRef } };
};
