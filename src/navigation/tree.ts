import { type Feature, signedInTabScreens } from './feature';
import { inOrder, refuseEqual } from './placed';
import type { Navigator, RouteMap } from './router/navigator';
import { mainScreens, rootScreens } from './screens';
import { WithUser } from './WithUser';

type Group = Exclude<keyof NonNullable<Feature['routes']>, 'signedIn'>;

/** The maps of a group, whose names nobody gives twice. */
const gather = (features: Feature[], group: Group): RouteMap => {
  const maps = features.map(({ routes }): RouteMap => routes?.[group] ?? {});
  refuseEqual('route', maps.flatMap(Object.keys));
  return Object.assign({}, ...maps);
};

/** The maps that make up the signed-in stack, in the order in which they are merged. */
export const signedInMaps = (features: Feature[], tabs: RouteMap) => {
  const account = gather(features, 'account');
  const own = { routes: { signedIn: { 1: account, 6: tabs } } };
  const maps = inOrder<RouteMap>([own, ...features].map(({ routes }) => routes?.signedIn));
  refuseEqual(
    'route',
    maps.flatMap(({ place, value }) => Object.keys(value).map((name) => `${name} (place ${place})`)),
  );
  return maps;
};

export const tabRoutes = (features: Feature[]): RouteMap => ({
  Account: { kind: 'stack', initial: 'AccountLanding', routes: gather(features, 'account') },
  ...gather(features, 'tabs'),
  Home: { kind: 'stack', initial: 'Home', routes: gather(features, 'home') },
});

const signedInNavigator = (features: Feature[]): Navigator => {
  const tabs = tabRoutes(features);
  const maps = signedInMaps(features, tabs).map(({ value }) => value);
  return {
    kind: 'stack',
    initial: '__Tabs',
    home: '__Tabs',
    frame: WithUser,
    routes: {
      __Tabs: { kind: 'tab', initial: 'Home', order: signedInTabScreens, routes: tabs },
      ...Object.assign({}, ...maps),
    },
  };
};

/** Every page of the app: what lies where, and what can be opened from where. */
export const createRootNavigator = (features: Feature[]): Navigator => {
  const main: Navigator = {
    kind: 'switch',
    initial: 'Splash',
    order: mainScreens,
    routes: {
      ...gather(features, 'main'),
      __SignedIn: signedInNavigator(features),
      __Login: { kind: 'stack', initial: 'Welcome', routes: gather(features, 'signedOut') },
    },
  };
  const [mainName] = rootScreens;
  return { kind: 'stack', initial: mainName, modal: true, routes: { [mainName]: main, ...gather(features, 'modal') } };
};
