import type { PropsWithChildren } from 'react';

/** Not used in the browser build. */
export const MonitoringBoundary = ({ children }: PropsWithChildren) => children;
