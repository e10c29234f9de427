import type { ByMode } from '../../design/server/uiColor';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { Area } from '../area';
import type { Tried } from './pages/projection/tried';
import type { PeriodKey } from './shared/data/periods';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    VelorFuture: { tried?: Tried };
    'Strategy/ExpandedChart': {
      strategyKey: string;
      accountId: string;
      navigationTitle?: string;
      /** Both colours: the theme can change while the chart is open. */
      accentColor?: ByMode<string>;
      initialPeriod?: PeriodKey;
      netTransfersDescription?: string;
    };
  }
}

export const performance: Area = {
  name: 'Performance',
  routes: {
    main: { Sandbox: lazyScreen(() => import('./pages/SandboxScreen'), 'SandboxScreen') },
    signedIn: {
      VelorFuture: lazyScreen(() => import('./pages/projection/VelorFuture'), 'VelorFuture'),
      'Strategy/ExpandedChart': lazyScreen(() => import('./pages/ExpandedChartScreen'), 'ExpandedChartScreen'),
    },
  },
};
