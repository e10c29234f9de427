import { type RefObject, useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { afterTransitions } from '../../../../utils/afterTransitions';

/** Focuses the field once, after the screen's opening animation. */
export const useAutoFocusOnMount = (field: RefObject<TextInputInstance | null>, autoFocus = false) => {
  const done = useRef(false);
  useEffect(() => {
    if (!autoFocus || done.current) return;
    return afterTransitions(() => {
      done.current = true;
      field.current?.focus();
    });
  }, [autoFocus, field]);
};
