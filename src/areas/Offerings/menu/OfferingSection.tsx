import type { PropsWithChildren, ReactNode } from 'react';

import { ErrorBoundary } from '../../../navigation/boundaries/ErrorBoundary';

type OfferingSectionProps = PropsWithChildren<{
  /** Names the section in reports. */
  feature: string;
  /** What it is drawn from; without it the section is left out. */
  source: unknown;
}>;

/** Whatever is wrong with one section, its neighbours are drawn. */
export const OfferingSection = ({ feature, source, children }: OfferingSectionProps): ReactNode =>
  source ? (
    <ErrorBoundary source={source} tags={{ feature: `offering-${feature}`, service: 'Components' }}>
      {children}
    </ErrorBoundary>
  ) : null;
