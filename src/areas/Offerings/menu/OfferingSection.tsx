import type { PropsWithChildren, ReactNode } from 'react';

import { ErrorBoundary } from '../../../navigation/boundaries/ErrorBoundary';

type OfferingSectionProps = PropsWithChildren<{
  /** Name of the section in error reports. */
  feature: string;
  /** Data of the section. Nothing is rendered without it. */
  source: unknown;
}>;

/** Error boundary: a broken section does not hide the others. */
export const OfferingSection = ({ feature, source, children }: OfferingSectionProps): ReactNode =>
  source ? (
    <ErrorBoundary source={source} tags={{ feature: `offering-${feature}`, service: 'Components' }}>
      {children}
    </ErrorBoundary>
  ) : null;
