import { useContext, useMemo } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { ScreenContext } from '../../../navigation/host/ScreenHost';
import { exitFlow, type NextPageOptions, navigateAfter, navigateFromPage } from '../engine/moves';
import type { FundingRoute } from '../engine/routes.data';
import { type FundingDestination, type FundingV3State, getFundingState, setFundingState } from './fundingState';
import { useTrackNavigation } from './NavigationProgress';

/** Route of the page around the component; null for overlays above all pages. */
export const useEnclosingRoute = () => useContext(ScreenContext)?.state.routeName ?? null;

/**
 * State and navigation for a page of a flow. Store the answer with `setState` and open the next page in the same
 * handler. `navigateToNextScreen` and `navigateAfter` show an error before they reject. For a press use
 * `openNextScreen`, or `useNavigating` if the button shows that it loads.
 */
export const useFundingFlowContext = () => {
  const dispatch = useDispatch();
  const state = useSelector(getFundingState);
  const page = useEnclosingRoute();
  const trackNavigation = useTrackNavigation();
  const actions = useMemo(
    () => ({
      setState: (partial: Partial<FundingV3State>) => void dispatch(setFundingState(partial)),
      navigateToNextScreen: (options?: NextPageOptions) => dispatch(navigateFromPage(page, options)),
      openNextScreen: (options?: NextPageOptions) =>
        trackNavigation(
          logFailure(dispatch(navigateFromPage(page, options)), 'The next page of a funding flow could not be found'),
        ),
      /** For work that can finish after the investor has left the page. */
      navigateAfter: (routeName: FundingRoute) => dispatch(navigateAfter(routeName)),
      exit: () => void dispatch(exitFlow()),
    }),
    [dispatch, page, trackNavigation],
  );
  return { state, ...actions };
};

export const useFundingFlowActions = () => {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      setDestinations: (amount: number, destinations: FundingDestination[], caller: string) => {
        generalLogger.debug('setDestinations', caller, destinations.length);
        dispatch(setFundingState({ amount, destinations }));
      },
    }),
    [dispatch],
  );
};
