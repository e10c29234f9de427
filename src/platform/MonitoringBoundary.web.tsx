import type { PropsWithChildren } from 'react';

/** Renders only its children: the browser build has no monitoring. */
export const MonitoringBoundary = ({ children }: PropsWithChildren) => children;
