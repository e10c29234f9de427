import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

export const performance: Feature = {
  routes: {
    main: notBuiltPages(['Sandbox']),
    signedIn: { 16: notBuiltPages(['VelorFuture']), 19: notBuiltPages(['Strategy/ExpandedChart']) },
  },
  routeNames: { signedIn: { 16: ['VelorFuture'], 19: ['Strategy/ExpandedChart'] } },
};
