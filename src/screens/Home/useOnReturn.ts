import { useEffect, useRef } from 'react';

import { useNavigationFocus } from '../../navigation/hooks';

/** Calls the newest handler whenever the page comes back to the front, but not when it is first shown. */
export const useOnReturn = (handler: () => void) => {
  const isFocused = useNavigationFocus();
  const newest = useRef(handler);
  const wasFocused = useRef(isFocused);
  useEffect(() => {
    newest.current = handler;
  });
  useEffect(() => {
    if (isFocused && !wasFocused.current) newest.current();
    wasFocused.current = isFocused;
  }, [isFocused]);
};
