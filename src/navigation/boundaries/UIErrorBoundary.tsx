import type { PropsWithChildren } from 'react';

import { BoundaryTemplate } from './BoundaryTemplate';
import { ErrorBoundary } from './ErrorBoundary';

/** Fallback for an unknown error. */
export const SomethingWentWrong = () => (
  <BoundaryTemplate
    title="Looks like something went wrong."
    body="We recommend restarting the app or checking back shortly."
  />
);

export const UIErrorBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary fallback={<SomethingWentWrong />}>{children}</ErrorBoundary>
);
