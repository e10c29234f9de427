import type { Route } from '../../core/navigation/types';
import { type Branch, childOf, namesOf, type Navigator } from '../router/navigator';

// The library gets our tree in its own shape, without parameters. Each of our objects gives the same object of
// its own every time: branches that did not change are not drawn again.

type LibraryRoute = { key: string; name: string; state?: LibraryState };

export type LibraryState = {
  stale: false;
  type: Navigator['kind'];
  key: string;
  index: number;
  routeNames: string[];
  routes: LibraryRoute[];
  preloadedRoutes?: [];
  preloadedRouteKeys?: [];
  history?: { type: 'route'; key: string }[];
};

const routes = new WeakMap<Route, LibraryRoute>();
const states = new WeakMap<Branch, LibraryState>();

const remember = <Key extends object, Value>(known: WeakMap<Key, Value>, key: Key, make: () => Value): Value => {
  const value = known.get(key) ?? make();
  known.set(key, value);
  return value;
};

/** A navigator may have the name of a page inside it, which the library doesn't allow. */
export const libraryName = (navigator: Navigator, name: string) => (childOf(navigator, name) ? `${name}/` : name);

export const ownName = (name: string) => name.replace(/\/$/, '');

const libraryRoute = (navigator: Navigator, route: Route) =>
  remember(routes, route, (): LibraryRoute => {
    const child = childOf(navigator, route.routeName);
    const own = { key: route.key, name: libraryName(navigator, route.routeName) };
    return child ? { ...own, state: libraryState(child, route as Route & Branch) } : own;
  });

export const libraryState = (navigator: Navigator, branch: Branch): LibraryState =>
  remember(states, branch, () => {
    const { key, index } = branch;
    const isStack = navigator.kind === 'stack';
    return {
      stale: false,
      type: navigator.kind,
      key: `${key}/state`,
      index,
      routeNames: namesOf(navigator).map((name) => libraryName(navigator, name)),
      routes: branch.routes.map((route) => libraryRoute(navigator, route)),
      ...(isStack
        ? { preloadedRoutes: [] }
        : { preloadedRouteKeys: [], history: [{ type: 'route', key: branch.routes[index]!.key }] }),
    };
  });
