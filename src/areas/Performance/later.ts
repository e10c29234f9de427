// What is loaded later, and where it lies: the start has the address of this file alone.
export const SandboxScreen = () => import('./pages/SandboxScreen');
export const VelorFuture = () => import('./pages/projection/VelorFuture');
export const ExpandedChartScreen = () => import('./pages/ExpandedChartScreen');
