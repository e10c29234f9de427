import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Holding: { holdingInfoId: string };
    HoldingsHub: NoParams;
  }
}

export const holdings: Area = {
  name: 'Holdings',
  routes: { signedIn: { ...notBuiltPages(['Holding']), ...notBuiltPages(['HoldingsHub']) } },
};
