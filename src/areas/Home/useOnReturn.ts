import { useEffect, useEffectEvent, useRef } from 'react';

import { useNavigationFocus } from '../../navigation/hooks';

/** Calls the newest handler whenever the page comes back to the front, but not when it is first shown. */
export const useOnReturn = (handler: () => void) => {
  const isFocused = useNavigationFocus();
  const tell = useEffectEvent(handler);
  const wasFocused = useRef(isFocused);
  useEffect(() => {
    if (isFocused && !wasFocused.current) tell();
    wasFocused.current = isFocused;
  }, [isFocused]);
};
