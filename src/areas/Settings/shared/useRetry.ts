import { useEffectEvent, useLayoutEffect } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import type { NetworkRequestState, StoreAction } from '../../../core/store/types';
import { useNavigationFocus } from '../../../navigation/hooks';

/** Loads again what could not be loaded, whenever its page comes to the front. */
export const useRetry = ({ errorMsg, inFlight }: NetworkRequestState, load: () => StoreAction) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const tryAgain = useEffectEvent(() => {
    if (errorMsg && !inFlight) void logFailure(dispatch(load()));
  });
  useLayoutEffect(() => {
    if (isFocused) tryAgain();
  }, [isFocused]);
};
