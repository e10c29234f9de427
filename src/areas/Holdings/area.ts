import { lazyScreen } from '../../navigation/lazyScreen';
import type { Area } from '../area';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Holding: { holdingInfoId: string };
    HoldingsHub: NoParams;
  }
}

export const holdings: Area = {
  name: 'Holdings',
  routes: {
    signedIn: {
      Holding: lazyScreen(() => import('./screen/HoldingScreen'), 'HoldingScreen'),
      HoldingsHub: lazyScreen(() => import('./hub/HoldingsHubScreen'), 'HoldingsHubScreen'),
    },
  },
};
