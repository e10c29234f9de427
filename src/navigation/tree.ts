import { type NavigationArea, signedInTabScreens } from './area';
import { mergeByName } from './mergeByName';
import type { Navigator, RouteMap } from './router/navigator';
import { mainScreens, rootScreens } from './screens';
import { WithUser } from './WithUser';

type Group = keyof NonNullable<NavigationArea['routes']>;

const routesOf = (areas: NavigationArea[], group: Group): RouteMap =>
  mergeByName('route', areas, ({ routes }): RouteMap | undefined => routes?.[group]);

/** Pages that open above the tabs, including the tabs' own pages. */
export const signedInRoutes = (areas: NavigationArea[], tabs: RouteMap): RouteMap => ({
  ...routesOf(areas, 'account'),
  ...tabs,
  ...routesOf(areas, 'signedIn'),
});

export const tabRoutes = (areas: NavigationArea[]): RouteMap => ({
  Account: { kind: 'stack', initial: 'AccountLanding', routes: routesOf(areas, 'account') },
  ...routesOf(areas, 'tabs'),
  Home: { kind: 'stack', initial: 'Home', routes: routesOf(areas, 'home') },
});

const signedInNavigator = (areas: NavigationArea[]): Navigator => {
  const tabs = tabRoutes(areas);
  return {
    kind: 'stack',
    initial: '__Tabs',
    home: '__Tabs',
    frame: WithUser,
    routes: {
      __Tabs: { kind: 'tab', initial: 'Home', order: signedInTabScreens, routes: tabs },
      ...signedInRoutes(areas, tabs),
    },
  };
};

/** The app's complete navigation tree. */
export const createRootNavigator = (areas: NavigationArea[]): Navigator => {
  const main: Navigator = {
    kind: 'switch',
    initial: 'Splash',
    order: mainScreens,
    routes: {
      ...routesOf(areas, 'main'),
      __SignedIn: signedInNavigator(areas),
      __Login: { kind: 'stack', initial: 'Welcome', routes: routesOf(areas, 'signedOut') },
    },
  };
  const [mainName] = rootScreens;
  return { kind: 'stack', initial: mainName, modal: true, routes: { [mainName]: main, ...routesOf(areas, 'modal') } };
};
