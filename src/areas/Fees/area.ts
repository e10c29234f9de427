import { lazyScreen } from '../../navigation/lazyScreen';
import { laterFrom } from '../../platform/laterCode';
import type { Area } from '../area';

const later = laterFrom(() => import('./later'));

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Fees: NoParams;
  }
}

export const fees: Area = {
  name: 'Fees',
  routes: { signedIn: { Fees: lazyScreen(later('PricingInSettings'), 'PricingInSettings') } },
  drawers: {
    'feeExplainer/feesSchedule': later('FeeExplainerScheduleDrawer'),
    'strategy/expenses': later('StrategyExpensesDrawer'),
  },
};
