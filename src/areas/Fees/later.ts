/**
 * Defers loading to the call. The drawers resolve to the component itself, PricingInSettings to
 * its whole module.
 */
export const FeeExplainerScheduleDrawer = async () =>
  (await import('./explainer/FeeExplainerScheduleDrawer')).FeeExplainerScheduleDrawer;
export const StrategyExpensesDrawer = async () =>
  (await import('./schedule/expensesDrawer/StrategyExpensesDrawer')).StrategyExpensesDrawer;
export const PricingInSettings = () => import('./pricing/PricingInSettings');
