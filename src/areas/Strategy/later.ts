// What is loaded later, and where it lies: the start has the address of this file alone.
export const Strategy = () => import('./screen/Strategy');
export const Uplands = () => import('./screen/Uplands');
export const StrategySummaries = () => import('./shared/summaries/StrategySummaries');
