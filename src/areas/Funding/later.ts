/**
 * Wraps parts of the funding area in functions that import them on call, so loading this module
 * does not load them.
 */
export const pages = async () => (await import('./pages')).pages;
export const SuitabilityDrawer = async () => (await import('./customize/SuitabilityDrawer')).SuitabilityDrawer;
/**
 * Resolves to the whole module, unlike the two above, so the caller picks the export.
 */
export const TransferFundsTab = () => import('./addTab/TransferFundsTab');
export const PortfolioRecFlowIntro = () => import('./recommendationIntro/PortfolioRecFlowIntro');
export const engine = () => import('./engine/start');
