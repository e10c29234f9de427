import { useCallback, useEffect, useRef } from 'react';

import { useStore } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { navigateFromPage } from '../engine/moves';
import { getNextRoute, type NextRoute } from '../engine/next';
import { useAskingPage } from './useFundingFlowContext';

/** Parts of the store on which the next page depends. */
const basisOf = ({ fundingV3, admin, user }: StoreState) => [fundingV3, admin, user];

type Prepared = { basis: unknown[]; from: string | null; next: Promise<NextRoute | null> };

const isFor = (prepared: Prepared | undefined, store: StoreState, from: string | null): prepared is Prepared =>
  prepared?.from === from && basisOf(store).every((part, index) => part === prepared.basis[index]);

/**
 * Prefetches the next page, so that a press mostly needn't wait. A change starts the search again: show the button as
 * loading until the promise settles. Shows an error before it rejects.
 */
export const useNavigateToNextScreen = () => {
  const { dispatch, getState, subscribe } = useStore();
  const page = useAskingPage();
  const prepared = useRef<Prepared>(undefined);

  useEffect(() => {
    const prepare = () => {
      const store = getState();
      if (!store.fundingV3.flowType || isFor(prepared.current, store, page)) return;
      // Ignore a failed prefetch: the press tries again.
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
