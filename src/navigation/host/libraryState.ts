import type { Route } from '../../core/navigation/types';
import { type Branch, childOf, namesOf, type Navigator } from '../router/navigator';

// Converts our navigation tree to the library's format, without parameters. Results are cached by object, so that
// unchanged branches don't re-render.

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

/** The library doesn't allow a navigator to share its name with a page inside it. */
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
