import { TouchEventBoundary, withProfiler } from '@sentry/react-native';
import type { PropsWithChildren } from 'react';

const Area = ({ children }: PropsWithChildren) => <TouchEventBoundary>{children}</TouchEventBoundary>;

/** Adds render times and the last touched element to error reports. */
export const MonitoringBoundary = withProfiler(Area, { name: 'Root', includeRender: true, includeUpdates: true });
