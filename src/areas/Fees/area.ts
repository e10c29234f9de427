import { lazyScreen } from '../../navigation/lazyScreen';
import type { Area } from '../area';

declare module '../../core/navigation/routes' {
  interface RouteParams {
    Fees: NoParams;
  }
}

export const fees: Area = {
  name: 'Fees',
  routes: { signedIn: { Fees: lazyScreen(() => import('./pricing/PricingInSettings'), 'PricingInSettings') } },
  drawers: {
    'feeExplainer/feesSchedule': async () =>
      (await import('./explainer/FeeExplainerScheduleDrawer')).FeeExplainerScheduleDrawer,
    'strategy/expenses': async () =>
      (await import('./schedule/expensesDrawer/StrategyExpensesDrawer')).StrategyExpensesDrawer,
  },
};
