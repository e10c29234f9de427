import type { Feature } from '../../navigation/feature';
import * as home from '../../screens/Home/ports';
import { notBuiltPages } from './standIns';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    VelorFuture: NoParams;
    'Strategy/ExpandedChart': NoParams;
  }
}

export const performance: Feature = {
  routes: {
    main: notBuiltPages(['Sandbox']),
    signedIn: { 16: notBuiltPages(['VelorFuture']), 19: notBuiltPages(['Strategy/ExpandedChart']) },
  },
  routeNames: { signedIn: { 16: ['VelorFuture'], 19: ['Strategy/ExpandedChart'] } },
  fillPorts: () => {
    home.DailyMarketCommentary.fill(() => null);
    home.DailyBenchmarkComparison.fill(() => null);
  },
};
