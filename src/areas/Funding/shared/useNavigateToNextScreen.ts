import { useCallback, useEffect, useRef } from 'react';

import { useStore } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { navigateFromPage } from '../engine/moves';
import { getNextRoute, type NextRoute } from '../engine/next';
import { useEnclosingRoute } from './useFundingFlowContext';

/** Parts of the store on which the next page depends. */
const getDependencies = ({ fundingV3, admin, user }: StoreState) => [fundingV3, admin, user];

type Prepared = { dependencies: unknown[]; from: string | null; next: Promise<NextRoute | null> };

const isUpToDate = (prepared: Prepared | undefined, store: StoreState, from: string | null): prepared is Prepared =>
  prepared?.from === from && getDependencies(store).every((part, index) => part === prepared.dependencies[index]);

/**
 * Prefetches the next page, so that it usually opens at once after a press. A changed answer starts the search again:
 * show the button as loading until the promise settles. Shows an error before it rejects.
 */
export const useNavigateToNextScreen = () => {
  const { dispatch, getState, subscribe } = useStore();
  const page = useEnclosingRoute();
  const prepared = useRef<Prepared>(undefined);

  useEffect(() => {
    const prepare = () => {
      const store = getState();
      if (!store.fundingV3.flowType || isUpToDate(prepared.current, store, page)) return;
      // Ignore a failed prefetch: the press tries again.
      const next = dispatch(getNextRoute(page)).catch(() => null);
      prepared.current = { dependencies: getDependencies(store), from: page, next };
    };
    prepare();
    return subscribe(prepare);
  }, [dispatch, getState, subscribe, page]);

  return useCallback(
    () =>
      dispatch(
        navigateFromPage(page, {
          findNext: (from) => async () => {
            const prefetched = isUpToDate(prepared.current, getState(), from) ? await prepared.current.next : null;
            return prefetched ?? dispatch(getNextRoute(from));
          },
        }),
      ),
    [dispatch, getState, page],
  );
};
