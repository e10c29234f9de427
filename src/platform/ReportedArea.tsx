import { TouchEventBoundary, withProfiler } from '@sentry/react-native';
import type { PropsWithChildren } from 'react';

const Area = ({ children }: PropsWithChildren) => <TouchEventBoundary>{children}</TouchEventBoundary>;

/** Error reports tell how long this took to draw and what was touched last. */
export const ReportedArea = withProfiler(Area, { name: 'Root', includeRender: true, includeUpdates: true });
