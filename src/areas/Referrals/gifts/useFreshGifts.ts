import { useEffect, useState } from 'react';

import { SessionEnded } from '../../../core/session';
import { useDispatch } from '../../../core/store/hooks';
import { messageToShow, NETWORK_MESSAGE } from '../../../core/store/messageToShow';
import { useNavigationFocus } from '../../../navigation/hooks';
import { loadGifts } from './gifts';

/** Asks for the gifts whenever the page comes to the front. `problem` tells why the last answer is missing. */
export const useFreshGifts = ({ isNeeded = true } = {}) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const [state, setState] = useState<{ wasAsked: boolean; problem?: string }>({ wasAsked: false });
  const isDue = isFocused && isNeeded;
  useEffect(() => {
    if (!isDue) return;
    dispatch(loadGifts()).then(
      () => setState({ wasAsked: true }),
      (error: unknown) => {
        if (error instanceof SessionEnded) return;
        setState({ wasAsked: true, problem: messageToShow(error, NETWORK_MESSAGE) || NETWORK_MESSAGE });
      },
    );
  }, [isDue, dispatch]);
  return state;
};
