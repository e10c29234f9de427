// What is loaded later, and where it lies: the start has the address of this file alone.
export const FeeExplainerScheduleDrawer = async () =>
  (await import('./explainer/FeeExplainerScheduleDrawer')).FeeExplainerScheduleDrawer;
export const StrategyExpensesDrawer = async () =>
  (await import('./schedule/expensesDrawer/StrategyExpensesDrawer')).StrategyExpensesDrawer;
export const PricingInSettings = () => import('./pricing/PricingInSettings');
