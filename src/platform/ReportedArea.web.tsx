import type { PropsWithChildren } from 'react';

/** Not used in the browser build. */
export const ReportedArea = ({ children }: PropsWithChildren) => children;
