import { port } from '../core/port';
import type { NavigationArea } from './area';
import { contentOf, isNavigator, type Navigator } from './router/navigator';

const namesWithin = (navigator: Navigator): string[] =>
  Object.keys(navigator.routes).flatMap((name) => {
    const content = contentOf(navigator, name);
    return isNavigator(content) ? [name, ...namesWithin(content)] : [name];
  });

export const allRouteNames = (root: Navigator, areas: NavigationArea[]): ReadonlySet<string> =>
  new Set([...namesWithin(root), ...areas.flatMap(({ formerRoutes = [] }) => formerRoutes)]);

export const getRouteNames = port<() => ReadonlySet<string>>('getRouteNames');

/** Whether the service may open this route. */
export const isValidScreen = (routeName: string) => getRouteNames().has(routeName);
