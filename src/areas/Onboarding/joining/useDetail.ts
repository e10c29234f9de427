import { useCallback, useEffect } from 'react';

import { isUnlockPending, SessionEnded } from '../../../core/session';
import { useSelector, useStore } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { useNavigation } from '../../../navigation/hooks';
import { whileHere } from '../whileHere';
import { tellFailure } from './onboardV2';
import { type DetailMemory, setOnboardV2 } from './onboardV2State';

const untouched: DetailMemory = { answer: '' };

let requests = 0;

/**
 * What is answered on a page that asks for one detail, and whether it is being sent. The lock, after which the page is
 * drawn anew, changes nothing of it; whoever leaves the page starts afresh.
 */
export const useDetail = () => {
  const { dispatch, getState } = useStore();
  const { key } = useNavigation().state;
  const detail = useSelector((state) => state.onboardV2.details?.[key]) ?? untouched;

  const read = useCallback(() => getState().onboardV2.details?.[key] ?? untouched, [getState, key]);
  const change = useCallback(
    (part: Partial<DetailMemory>) => {
      const { details } = getState().onboardV2;
      dispatch(setOnboardV2({ details: { ...details, [key]: { ...read(), ...part } } }));
    },
    [dispatch, getState, key, read],
  );
  useEffect(
    () => () => {
      if (!isUnlockPending())
        dispatch(setOnboardV2({ details: { ...getState().onboardV2.details, [key]: undefined } }));
    },
    [dispatch, getState, key],
  );

  /** Sends once at a time, and goes where that leads if the page is still in front. `tell` may word what went wrong. */
  const send = async (
    request: () => Promise<StoreAction | void>,
    tell: (error: unknown) => string | void = tellFailure,
  ) => {
    if (read().request !== undefined) return;
    requests += 1;
    const own = requests;
    const isWaiting = () => read().request === own;
    const moveOn = dispatch(whileHere());
    change({ request: own, problem: undefined });
    try {
      const way = await request();
      if (way && isWaiting()) await dispatch(moveOn(way));
    } catch (error) {
      if (!(error instanceof SessionEnded) && isWaiting()) change({ problem: tell(error) || undefined });
    } finally {
      if (isWaiting()) change({ request: undefined });
    }
  };

  return { ...detail, isSending: detail.request !== undefined, change, send };
};
