import type { Feature } from '../../navigation/feature';
import * as home from '../../screens/Home/ports';
import { notBuiltPages } from './standIns';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Holding: NoParams;
    HoldingsHub: NoParams;
  }
}

export const holdings: Feature = {
  routes: { signedIn: { 13: notBuiltPages(['Holding']), 19: notBuiltPages(['HoldingsHub']) } },
  routeNames: { signedIn: { 9: ['Holding'], 19: ['HoldingsHub'] } },
  fillPorts: () => home.TopMoversFeature.fill(() => null),
};
