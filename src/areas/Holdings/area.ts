import type { Area } from '../../navigation/area';
import * as home from '../Home/ports';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Holding: NoParams;
    HoldingsHub: NoParams;
  }
}

export const holdings: Area = {
  routes: { signedIn: { ...notBuiltPages(['Holding']), ...notBuiltPages(['HoldingsHub']) } },
  fillPorts: () => home.TopMoversFeature.fill(() => null),
};
