export const SandboxScreen = () => import('./pages/SandboxScreen');
export const VelorFuture = () => import('./pages/projection/VelorFuture');
export const ExpandedChartScreen = () => import('./pages/ExpandedChartScreen');
