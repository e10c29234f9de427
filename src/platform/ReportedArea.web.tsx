import type { PropsWithChildren } from 'react';

/** Nobody reads such details of the browser build. */
export const ReportedArea = ({ children }: PropsWithChildren) => children;
