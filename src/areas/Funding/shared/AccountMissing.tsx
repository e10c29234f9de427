import { useEffect } from 'react';

import { throwErrorSafe } from '../../../core/reporting/errors';
import { ErrorBoundaryFallback } from './ErrorBoundaryFallback';

/** Error page for a flow without an account. */
export const AccountMissing = () => {
  useEffect(() => throwErrorSafe(new Error('Funding account is not selected in funding flow')), []);
  return <ErrorBoundaryFallback />;
};
