import { port } from '../core/port';
import type { Feature } from './feature';
import { inOrder } from './placed';
import { mainScreens, rootScreens } from './screens';

/** The names of the routes that may be reached inside the signed-in stack. Some stand in it more than once. */
export const signedInNames = (features: Feature[]) =>
  inOrder(features.map(({ routeNames }) => routeNames?.signedIn)).flatMap(({ value }) => value);

export const allRouteNames = (features: Feature[]): ReadonlySet<string> =>
  new Set([
    ...rootScreens,
    ...mainScreens,
    ...features.flatMap(({ routeNames }) => routeNames?.elsewhere ?? []),
    ...signedInNames(features),
  ]);

export const getRouteNames = port<() => ReadonlySet<string>>('getRouteNames');

/** Whether the service may send the investor there. */
export const isValidScreen = (routeName: string) => getRouteNames().has(routeName);
