import type { Area } from '../../navigation/area';
import * as home from '../Home/ports';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    VelorFuture: NoParams;
    'Strategy/ExpandedChart': NoParams;
  }
}

export const performance: Area = {
  routes: {
    main: notBuiltPages(['Sandbox']),
    signedIn: { ...notBuiltPages(['VelorFuture']), ...notBuiltPages(['Strategy/ExpandedChart']) },
  },
  fillPorts: () => {
    home.DailyMarketCommentary.fill(() => null);
    home.DailyBenchmarkComparison.fill(() => null);
  },
};
