import type { ByMode } from '../../design/server/uiColor';
import type { LeverId, PerformanceChartDomain } from '../../graphql/generated/schema';
import { lazyScreen } from '../../navigation/lazyScreen';
import { laterFrom } from '../../platform/laterCode';
import type { Area } from '../area';
import type { PeriodKey } from './shared/data/periods';

const later = laterFrom(() => import('./later'));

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
    main: { Sandbox: lazyScreen(later('SandboxScreen'), 'SandboxScreen') },
    signedIn: {
      VelorFuture: lazyScreen(later('VelorFuture'), 'VelorFuture'),
      'Strategy/ExpandedChart': lazyScreen(later('ExpandedChartScreen'), 'ExpandedChartScreen'),
    },
  },
};
