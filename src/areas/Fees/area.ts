/*
 * Registers the fees screen for signed-in people and two drawers under their keys, with all their
 * code behind one dynamic import that waits until it is needed.
 */
import { lazyScreen } from '../../navigation/lazyScreen';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';

const later = lazyFrom(() => import('./later'));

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
