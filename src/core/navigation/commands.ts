import type { Thunk } from '../store/types';
import { stackedScreens } from './routeLists';
import type { NoParams, ParamsFor, PlainRouteName, RouteName, RouteParams } from './routes';
import { getNavigator, isNewNavEnabled } from './standalone';
import type { NavAction, Params } from './types';

type GotoOptions = { push?: boolean; replace?: boolean; key?: string };

const send =
  (action: NavAction): Thunk =>
  (dispatch) => {
    if (isNewNavEnabled()) getNavigator()?.dispatch(action);
    else dispatch(action);
  };

/** For what comes from outside the code: from the service, from a page of the web, or remembered. */
export const gotoNamed = (routeName: string, params: Params = {}, { push, replace, key }: GotoOptions = {}) => {
  if (push) return send({ type: 'Navigation/PUSH', routeName, params });
  if (replace) return send({ type: 'Navigation/REPLACE', routeName, params });
  if (stackedScreens.includes(routeName)) return send({ type: 'Navigation/PUSH', routeName, params });
  return send({ type: 'Navigation/NAVIGATE', routeName, params, ...(key && { key }) });
};

type Given<Name extends RouteName> = NoParams extends RouteParams[Name]
  ? [params?: ParamsFor<Name>, options?: GotoOptions]
  : [params: ParamsFor<Name>, options?: GotoOptions];

export const goto: <Name extends RouteName>(routeName: Name, ...given: Given<Name>) => Thunk = gotoNamed;

export const gotoTab = (routeName: PlainRouteName) => goto(routeName);

export const back = (options?: { immediate?: boolean; key?: string }) =>
  send({ type: 'Navigation/BACK', immediate: true, ...options });

/** Takes these pages away and leaves those above them, unlike `back`. */
export const closePages = (keys: string[]) => send({ type: 'Navigation/CLOSE', keys });

export const pop = () => send({ type: 'Navigation/POP_TO_TOP' });

export const replace = (routeName: PlainRouteName) => send({ type: 'Navigation/REPLACE', routeName });

export type PageStart =
  | { routeName: PlainRouteName; params?: undefined }
  | {
      [Name in RouteName]: { routeName: Name } & (NoParams extends RouteParams[Name]
        ? { params?: ParamsFor<Name> }
        : { params: ParamsFor<Name> });
    }[RouteName];

/** These pages over the tabs and no others: back leads from the last one down. */
export const resetTo = (...pages: PageStart[]) =>
  send({
    type: 'Navigation/RESET',
    key: '__SignedIn',
    index: pages.length,
    actions: [{ routeName: '__Tabs' }, ...pages],
  });

export const resetToHomeAction = () => resetTo();
