import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';

const later = lazyFrom(() => import('./later'));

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
      Holding: lazyScreen(later('HoldingScreen'), 'HoldingScreen'),
      HoldingsHub: lazyScreen(later('HoldingsHubScreen'), 'HoldingsHubScreen'),
    },
  },
};
