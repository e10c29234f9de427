import { useCallback, useEffect, useRef } from 'react';

import { useStore } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { navigateFromPage } from '../engine/moves';
import { getNextRoute, type NextRoute } from '../engine/next';
import { useAskingPage } from './useFundingFlowContext';

/** What decides about the next page. */
const basisOf = ({ fundingV3, admin, user }: StoreState) => [fundingV3, admin, user];

type Prepared = { basis: unknown[]; from: string | null; next: Promise<NextRoute | null> };

const isFor = (prepared: Prepared | undefined, store: StoreState, from: string | null): prepared is Prepared =>
  prepared?.from === from && basisOf(store).every((part, index) => part === prepared.basis[index]);

/**
 * Finds the next page ahead, so that a press need not wait for it. After a change it is found anew: show the button
 * as loading until the promise ends. It rejects after it has told a failure.
 */
export const useNavigateToNextScreen = () => {
  const { dispatch, getState, subscribe } = useStore();
  const page = useAskingPage();
  const prepared = useRef<Prepared>(undefined);

  useEffect(() => {
    const prepare = () => {
      const store = getState();
      if (!store.fundingV3.flowType || isFor(prepared.current, store, page)) return;
      // A failure here is nobody's business: a press tries again.
      const next = dispatch(getNextRoute(page)).catch(() => null);
      prepared.current = { basis: basisOf(store), from: page, next };
    };
    prepare();
    return subscribe(prepare);
  }, [dispatch, getState, subscribe, page]);

  return useCallback(
    () =>
      dispatch(
        navigateFromPage(page, {
          findNext: (from) => async () => {
            const known = isFor(prepared.current, getState(), from) ? await prepared.current.next : null;
            return known ?? dispatch(getNextRoute(from));
          },
        }),
      ),
    [dispatch, getState, page],
  );
};
