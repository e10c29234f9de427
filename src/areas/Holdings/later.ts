// What is loaded later, and where it lies: the start has the address of this file alone.
export const HoldingScreen = () => import('./screen/HoldingScreen');
export const HoldingsHubScreen = () => import('./hub/HoldingsHubScreen');
export const TopMovers = () => import('./movers/TopMovers');
