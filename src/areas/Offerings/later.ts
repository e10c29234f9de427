export const menuPages = async () => (await import('./menu/pages')).pages;
export const StrategyTooltipDrawer = async () =>
  (await import('./drawers/StrategyTooltipDrawer')).StrategyTooltipDrawer;
export const StrategyRecommendationPieDrawer = async () =>
  (await import('./drawers/StrategyRecommendationPieDrawer')).StrategyRecommendationPieDrawer;
export const AssetClassDrawer = async () => (await import('./drawers/AssetClassDrawer')).AssetClassDrawer;
export const CheckupDrawers = () => import('./drawers/CheckupDrawers');
export const AnswerDrawer = () => import('./drawers/AnswerDrawer');
export const AssetClass = () => import('./assetClass/AssetClass');
