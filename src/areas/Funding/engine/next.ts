import type { Dispatch, StoreState, Thunk } from '../../../core/store/types';
import type { FundingV3State } from '../shared/fundingState';
import { getFundingV3Flow } from './lists';
import { type ListedRoute, validators } from './validators';

export type NextRoute = { screen: ListedRoute; isEndOfFlow: false } | { screen: null; isEndOfFlow: true };

type Flow<Route extends string> = {
  list: readonly Route[];
  /** Route to start after. A route outside the list starts with the first one. */
  from: string | null;
  isNeeded: (route: Route) => boolean | Promise<boolean>;
};

/** The first later route that is needed now; null after the last one. */
export const findNextRoute = async <Route extends string>({ list, from, isNeeded }: Flow<Route>) => {
  const position = list.findIndex((route) => route === from);
  if (position >= 0 && position === list.length - 1) return null;
  for (const route of list.slice(position + 1)) {
    // One after another: a later check may only run once the earlier routes are known to be skipped.
    if (await isNeeded(route)) return route;
  }
  throw new Error('shouldnt get here');
};

export const getNextFundingScreen = async (
  flowType: string,
  from: string | null,
  state: FundingV3State,
  store: StoreState,
  dispatch: Dispatch,
): Promise<NextRoute> => {
  const screen = await findNextRoute({
    list: dispatch(getFundingV3Flow(flowType)),
    from,
    isNeeded: (route) => validators[route](state, store, dispatch),
  });
  return screen === null ? { screen, isEndOfFlow: true } : { screen, isEndOfFlow: false };
};

/** The next route of the running flow. */
export const getNextRoute =
  (from: string | null): Thunk<Promise<NextRoute>> =>
  async (dispatch, getState) => {
    const store = getState();
    const { flowType } = store.fundingV3;
    if (!flowType) throw new Error('unknown flow type');
    return getNextFundingScreen(flowType, from, store.fundingV3, store, dispatch);
  };
