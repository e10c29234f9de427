import type { Dispatch, StoreState, Thunk } from '../../../core/store/types';
import type { FundingV3State } from '../shared/fundingState';
import { getFundingV3Flow } from './lists';
import { type ListedRoute, validators } from './validators';

export type NextRoute = { screen: ListedRoute; isEndOfFlow: false } | { screen: null; isEndOfFlow: true };

type Flow<Route extends string> = {
  list: readonly Route[];
  /** The route to count from. One that the list lacks lies before its first. */
  from: string | null;
  isNeeded: (route: Route) => boolean | Promise<boolean>;
};

/** The first later route that is needed now; nothing after the last one. */
export const findNextRoute = async <Route extends string>({ list, from, isNeeded }: Flow<Route>) => {
  const position = list.findIndex((route) => route === from);
  if (position >= 0 && position === list.length - 1) return null;
  for (const route of list.slice(position + 1)) {
    // One at a time: a later question may not be asked before it is clear that the earlier ones aren't.
    // oxlint-disable-next-line no-await-in-loop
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

/** The same for the flow that is running. */
export const getNextRoute =
  (from: string | null): Thunk<Promise<NextRoute>> =>
  async (dispatch, getState) => {
    const store = getState();
    const { flowType } = store.fundingV3;
    if (!flowType) throw new Error('unknown flow type');
    return getNextFundingScreen(flowType, from, store.fundingV3, store, dispatch);
  };
