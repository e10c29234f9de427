import type { ByMode } from '../../design/server/uiColor';
import type { LeverId, PerformanceChartDomain } from '../../graphql/generated/schema';
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import type { PeriodKey } from './shared/data/periods';

const later = lazyFrom(() => import('./later'));

declare module '../../core/navigation/routes' {
  interface RouteParams {
    /** Open lever, and the inputs that it changes. */
    VelorFuture: { lever?: LeverId; M?: number; P?: number; r?: number };
    'Strategy/ExpandedChart': {
      strategyKey: string;
      accountId: string;
      /** Periods of the chart that was expanded. Ignored: the page shows all periods of the report. */
      periodsToShow?: readonly (string | null)[];
      domain?: PerformanceChartDomain;
      navigationTitle?: string;
      /** For both themes, as the theme can change while the chart is open. */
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
