import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';

/** Retries a load. `isRetrying` is true while it runs. */
export const useRetryButton = (load: () => unknown) => {
  const [isRetrying, setRetrying] = useState(false);
  const pressRetry = async () => {
    setRetrying(true);
    await logFailure(load(), 'The retry failed');
    setRetrying(false);
  };
  return { isRetrying, pressRetry };
};
