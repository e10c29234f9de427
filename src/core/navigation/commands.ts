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

/** For route names that the type system can't check: from the service, a web page or storage. */
export const gotoByName = (routeName: string, params: Params = {}, { push, replace, key }: GotoOptions = {}) => {
  if (push) return send({ type: 'Navigation/PUSH', routeName, params });
  if (replace) return send({ type: 'Navigation/REPLACE', routeName, params });
  if (stackedScreens.includes(routeName)) return send({ type: 'Navigation/PUSH', routeName, params });
  return send({ type: 'Navigation/NAVIGATE', routeName, params, ...(key && { key }) });
};

type Given<Name extends RouteName> = NoParams extends RouteParams[Name]
  ? [params?: ParamsFor<Name>, options?: GotoOptions]
  : [params: ParamsFor<Name>, options?: GotoOptions];

export const goto: <Name extends RouteName>(routeName: Name, ...given: Given<Name>) => Thunk = gotoByName;

export const gotoTab = (routeName: PlainRouteName) => goto(routeName);

export const back = (options?: { immediate?: boolean; key?: string }) =>
  send({ type: 'Navigation/BACK', immediate: true, ...options });

/** Closes exactly these pages. Unlike `back`, it keeps the pages above them. */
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

/** Replaces the whole stack with these pages above the tabs. */
export const resetTo = (...pages: PageStart[]) =>
  send({
    type: 'Navigation/RESET',
    key: '__SignedIn',
    index: pages.length,
    actions: [{ routeName: '__Tabs' }, ...pages],
  });

export const resetToHomeAction = () => resetTo();
