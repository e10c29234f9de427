import { useEffect } from 'react';

import { throwErrorSafe } from '../../../core/reporting/errors';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

/** Stands in for a page that needs the account of the flow. */
export const AccountMissing = () => {
  useEffect(() => throwErrorSafe(new Error('Funding account is not selected in funding flow')), []);
  return <ErrorBoundaryFallback />;
};
