import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Holding: NoParams;
    HoldingsHub: NoParams;
  }
}

export const holdings: Area = {
  name: 'Holdings',
  routes: { signedIn: { ...notBuiltPages(['Holding']), ...notBuiltPages(['HoldingsHub']) } },
};
