import { useContext, useMemo } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { ScreenContext } from '../../../navigation/host/ScreenHost';
import { exitFlow, type MoveOptions, navigateAfter, navigateFromPage } from '../engine/moves';
import type { FundingRoute } from '../engine/routes.data';
import { type FundingDestination, type FundingV3State, getFundingState, setFundingState } from './fundingState';
import { useWatchMove } from './SlowMoves';

/** The route of the page that is being drawn; null for what lies over all pages. */
export const useAskingPage = () => useContext(ScreenContext)?.state.routeName ?? null;

/**
 * What a page of a flow needs: it stores its answer with `setState` and asks for the next page, in one handler.
 * `navigateToNextScreen` and `navigateAfter` reject after they have told a failure. Presses use `openNextScreen`, or
 * `useMovingOn` for a button that shows that it loads.
 */
export const useFundingFlowContext = () => {
  const dispatch = useDispatch();
  const state = useSelector(getFundingState);
  const page = useAskingPage();
  const watchMove = useWatchMove();
  const actions = useMemo(
    () => ({
      setState: (partial: Partial<FundingV3State>) => void dispatch(setFundingState(partial)),
      navigateToNextScreen: (options?: MoveOptions) => dispatch(navigateFromPage(page, options)),
      openNextScreen: (options?: MoveOptions) =>
        watchMove(
          logFailure(dispatch(navigateFromPage(page, options)), 'The next page of a funding flow could not be found'),
        ),
      /** For what ends after the investor may have left the page that began it. */
      navigateAfter: (routeName: FundingRoute) => dispatch(navigateAfter(routeName)),
      exit: () => void dispatch(exitFlow()),
    }),
    [dispatch, page, watchMove],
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
