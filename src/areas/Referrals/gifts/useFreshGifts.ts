import { useState } from 'react';

import { SessionEnded } from '../../../core/session';
import { useDispatch } from '../../../core/store/hooks';
import { messageToShow, NETWORK_MESSAGE } from '../../../core/store/messageToShow';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';
import { loadGifts } from './gifts';

/** Loads the gifts each time the page is shown. `problem` is the message of a failed load. */
export const useFreshGifts = ({ isNeeded = true } = {}) => {
  const dispatch = useDispatch();
  const [state, setState] = useState<{ hasAnswered: boolean; problem?: string }>({ hasAnswered: false });
  const load = async () => {
    try {
      await dispatch(loadGifts());
      setState({ hasAnswered: true });
    } catch (error) {
      if (error instanceof SessionEnded) return;
      setState({ hasAnswered: true, problem: messageToShow(error, NETWORK_MESSAGE) });
    }
  };
  useRefreshWhenShown(load, isNeeded);
  return state;
};
