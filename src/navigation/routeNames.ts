import { port } from '../core/port';
import { type Area, signedInTabScreens } from './area';
import { mainScreens, rootScreens } from './screens';

export const allRouteNames = (areas: Area[]): ReadonlySet<string> =>
  new Set([
    ...rootScreens,
    ...mainScreens,
    ...areas.flatMap(({ routeNames }) => routeNames?.elsewhere ?? []),
    '__Tabs',
    ...signedInTabScreens,
    ...areas.flatMap(({ routes }) => Object.keys({ ...routes?.account, ...routes?.signedIn })),
  ]);

export const getRouteNames = port<() => ReadonlySet<string>>('getRouteNames');

/** Whether the service may send the investor there. */
export const isValidScreen = (routeName: string) => getRouteNames().has(routeName);
