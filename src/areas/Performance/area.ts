import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    VelorFuture: NoParams;
    'Strategy/ExpandedChart': NoParams;
  }
}

export const performance: Area = {
  name: 'Performance',
  routes: {
    main: notBuiltPages(['Sandbox']),
    signedIn: { ...notBuiltPages(['VelorFuture']), ...notBuiltPages(['Strategy/ExpandedChart']) },
  },
};
