export const Strategy = () => import('./screen/Strategy');
export const Uplands = () => import('./screen/Uplands');
export const StrategySummaries = () => import('./shared/summaries/StrategySummaries');
