import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * Shows the errors of a form only after the first press on its button. Scrolls to them: they stand at the foot of the
 * page, where a small screen would hide them.
 */
export const useLateErrors = (errors: string[]) => {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (isShown) scrollRef.current?.scrollToEnd();
  }, [isShown]);
  return { isShown, show: () => setIsShown(true), page: { errors: isShown ? errors : [], scrollRef } };
};
