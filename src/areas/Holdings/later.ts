/**
 * Loads the module of each component only when it is requested.
 */
export const HoldingScreen = () => import('./screen/HoldingScreen');
export const HoldingsHubScreen = () => import('./hub/HoldingsHubScreen');
export const TopMovers = () => import('./movers/TopMovers');
