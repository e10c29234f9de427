import type { ByMode } from '../../design/server/uiColor';
import type { LeverId, PerformanceChartDomain } from '../../graphql/generated/schema';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { Area } from '../area';
import type { PeriodKey } from './shared/data/periods';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    /** The lever that is open, and what it changes. */
    VelorFuture: { lever?: LeverId; M?: number; P?: number; r?: number };
    'Strategy/ExpandedChart': {
      strategyKey: string;
      accountId: string;
      /** Of the chart that was expanded. This one shows all that its report has. */
      periodsToShow?: readonly (string | null)[];
      domain?: PerformanceChartDomain;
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
