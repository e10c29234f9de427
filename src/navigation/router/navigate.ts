import type { NavAction } from '../../core/navigation/types';
import { type Branch, childOf, isRegistered, makeRoute, namesOf, type Navigator } from './navigator';
import { attempt, focus, onTop, type Step, withParams } from './steps';

type Navigate = Extract<NavAction, { type: 'Navigation/NAVIGATE' }>;

/** Returns to a route that is already open. */
const returnTo =
  ({ routeName, params, key }: Navigate): Step =>
  (navigator, branch) => {
    const place = branch.routes.findLastIndex((route) =>
      key === undefined ? route.routeName === routeName : route.key === key,
    );
    const route = branch.routes[place];
    return route && focus(navigator, branch, place, withParams(route, params));
  };

/** Opens a page on the innermost stack that knows its name. The name of a tab always selects the tab. */
const open =
  (action: Navigate): Step =>
  (navigator, branch) => {
    const { routeName, params, key } = action;
    if (navigator.kind !== 'stack' || !isRegistered(navigator, routeName)) return undefined;
    for (const name of namesOf(navigator)) {
      const tabs = childOf(navigator, name);
      if (tabs?.kind !== 'tab' || !isRegistered(tabs, routeName)) continue;
      const opened = navigate(tabs, makeRoute(navigator, name) as Branch & { routeName: string }, action);
      if (opened) return { ...branch, index: 0, routes: [opened] };
    }
    return onTop(branch, makeRoute(navigator, routeName, params, key));
  };

/** Enters an inactive branch that knows the name. */
const enter =
  (action: Navigate): Step =>
  (navigator, branch) => {
    for (const name of namesOf(navigator)) {
      const child = childOf(navigator, name);
      const place = branch.routes.findIndex((route) => route.routeName === name);
      if (!child || place === branch.index) continue;
      const start = (branch.routes[place] ?? makeRoute(navigator, name)) as Branch & { routeName: string };
      const entered = navigate(child, start, action);
      if (entered) return place < 0 ? onTop(branch, entered) : focus(navigator, branch, place, entered);
    }
    return undefined;
  };

export const navigate = <B extends Branch>(navigator: Navigator, branch: B, action: Navigate): B | undefined =>
  attempt(navigator, branch, returnTo(action)) ??
  attempt(navigator, branch, open(action)) ??
  attempt(navigator, branch, enter(action));
